import { useState } from 'react';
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
import { fiKey, svKey } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';

interface Props {
  maintenance: MaintenanceNotice;
}

export const MaintenanceScreen = ({ maintenance }: Props) => (
  <ScreenWithBlur>
    <MaintenanceContent maintenance={maintenance} />
  </ScreenWithBlur>
);

function MaintenanceContent({ maintenance }: Props) {
  const { t } = useTranslation();
  const [language, setLanguage] = useState(appStore.currentLanguage);
  const { header, headerSe, paragraph, paragraphSe } = maintenance;
  const isFinnish = language === fiKey;

  const switchLanguage = () => {
    changeLanguage();
    setLanguage(isFinnish ? svKey : fiKey);
  };

  return (
    <View style={styles.content}>
      <KovraLogo />
      <View style={styles.picture}>
        <IntroImage image={pictures.maintenance} />
      </View>
      <Title>{isFinnish ? header : headerSe}</Title>
      <Paragraph style={styles.paragraph}>{isFinnish ? paragraph : paragraphSe}</Paragraph>
      <UiButton type="primaryplain" title={t('languageChange')} onPress={switchLanguage} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.S24 },
  picture: { alignSelf: 'stretch' },
  paragraph: { textAlign: 'center', maxWidth: 400 },
});
