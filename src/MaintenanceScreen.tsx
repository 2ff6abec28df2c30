/*
 * Fills the screen with a maintenance notice and a button that changes the language. The outer
 * component supplies the frame, the inner one turns the notice into texts. Nothing here dismisses
 * it: it goes when appStore.maintenance is cleared.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { pictures } from '@assets/pictures';
import { KovraLogo } from '@components/icons/KovraLogo';
import { UiButton } from '@components/kit/buttons';
import { IntroImage } from '@components/kit/statusViews';
import { ScreenWithBlur } from '@components/kit/screens';
import { Spacing } from '@components/kit/tokens';
import { Paragraph, Title } from '@components/kit/text';
import type { MaintenanceNotice } from '@core/backend/version/version';
import { changeLanguage } from '@core/language/language';
import { noticeTexts } from '@core/language/noticeTexts';

interface Props {
  maintenance: MaintenanceNotice;
}

export const MaintenanceScreen = ({ maintenance }: Props) => (
  <ScreenWithBlur>
    <MaintenanceContent maintenance={maintenance} />
  </ScreenWithBlur>
);

/**
 * noticeTexts runs during this render, so a change to an observable that it reads draws the texts
 * again.
 */
const MaintenanceContent = observer(function MaintenanceContent({ maintenance }: Props) {
  const { t } = useTranslation();
  const { header, paragraph } = noticeTexts(maintenance);
  return (
    <View style={styles.content}>
      <KovraLogo />
      <View style={styles.picture}>
        <IntroImage image={pictures.maintenance} />
      </View>
      <Title>{header}</Title>
      <Paragraph style={styles.paragraph}>{paragraph}</Paragraph>
      <UiButton type="primaryplain" title={t('languageChange')} onPress={() => changeLanguage()} />
    </View>
  );
});

/**
 * The column centres its children, so the picture needs the stretch to fill the width; 400 keeps
 * the paragraph's lines short on wide screens.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.S24 },
  picture: { alignSelf: 'stretch' },
  paragraph: { textAlign: 'center', maxWidth: 400 },
});
