/*
 * Shows a titled box with a button that opens the public document on sustainability factors. The
 * address is put together from the document's name and the app's current language, and then handed
 * to openUrl.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconDownload } from '@components/icons/MainIcons';
import { BoxWithPadding } from '@components/kit/boxes';
import { ButtonSecondaryWithChildren } from '@components/kit/buttons';
import { FlexRow } from '@components/kit/layout';
import { openUrl } from '@components/kit/links';
import { Paragraph, TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { publicDocumentUrl } from '@core/publicDocuments';
import { appStore } from '@core/stores/appStore';

/** Opens what the house publishes about sustainability factors. */
export function EsgPdfLink() {
  const { t } = useTranslation();
  // The language is read at the moment of the press, so a change of language after the last render
  // still opens the right document. The promise of openUrl is dropped on purpose with void, as
  // nothing here waits for it.
  return (
    <BoxWithPadding backgroundColor="background">
      <Paragraph>{t('questions.esgStart.pdf-title')}</Paragraph>
      <View style={styles.centred}>
        <ButtonSecondaryWithChildren
          onPress={() => void openUrl(publicDocumentUrl('sustainability-factors', appStore.currentLanguage))}
        >
          <FlexRow style={styles.content}>
            <TextDefault type="h6" color={Colors.textPrimary}>
              PDF
            </TextDefault>
            <IconDownload />
          </FlexRow>
        </ButtonSecondaryWithChildren>
      </View>
    </BoxWithPadding>
  );
}

/**
 * Centring the items keeps the button as narrow as its content.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  content: { alignItems: 'center', columnGap: Spacing.S8 },
});
