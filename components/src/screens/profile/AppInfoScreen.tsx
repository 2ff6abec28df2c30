/*
 * Lists a fixed set of notices, each with its title and a button that opens the document as a PDF.
 * A press builds the document's address from its name and the current language and hands it to
 * `openUrl`. A new entry in the list is enough to add a row.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { ButtonSecondaryWithChildren } from '@components/kit/buttons';
import { FlexRow } from '@components/kit/layout';
import { Divider } from '@components/kit/layoutPieces';
import { openUrl } from '@components/kit/links';
import { ScreenWithBlur } from '@components/kit/screens';
import { Paragraph } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { PdfMark } from '@components/screens/app/PdfMark';
import { Colors } from '@core/constants/Colors';
import { publicDocumentUrl } from '@core/publicDocuments';
import { appStore } from '@core/stores/appStore';

/**
 * `document` names the file to open and is also the React key, so it has to be unique. `as const`
 * keeps the exact strings as types instead of widening them to `string`.
 */
const notices = [
  { title: 'profile.distance-bulletin', document: 'distance-selling' },
  { title: 'app.ImpactToggleContract.Impaktiinvestmentinformationlink', document: 'investor-notice' },
  { title: 'profile.quality-document', document: 'service-quality' },
] as const;

/** The notices that the service owes its customers. */
export function AppInfoScreen() {
  const { t } = useTranslation();
  return (
    <ScreenWithBlur>
      <BoxWithPadding style={styles.box}>
        {notices.map(({ title, document }) => (
          <Notice
            key={document}
            title={t(title)}
            onPress={() => void openUrl(publicDocumentUrl(document, appStore.currentLanguage))}
          />
        ))}
      </BoxWithPadding>
    </ScreenWithBlur>
  );
}

/**
 * The button holds just a mark, so its label joins the title and "PDF" to tell the buttons apart
 * for screen readers. The divider follows each notice, the last one too.
 */
const Notice = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <>
    <FlexRow style={styles.notice}>
      <Paragraph type="t2" style={styles.title}>
        {title}
      </Paragraph>
      <ButtonSecondaryWithChildren accessibilityLabel={`${title} PDF`} onPress={onPress}>
        <PdfMark />
      </ButtonSecondaryWithChildren>
    </FlexRow>
    <Divider style={styles.divider} />
  </>
);

/**
 * `flex: 1` with `minWidth: 0` lets a long title shrink and wrap instead of pushing the button out
 * of the row.
 */
const styles = StyleSheet.create({
  box: { marginTop: Spacing.S16, marginHorizontal: Spacing.S8, marginBottom: Spacing.S32 },
  notice: { alignItems: 'center', justifyContent: 'space-between', columnGap: Spacing.S8 },
  title: { flex: 1, minWidth: 0, marginBottom: 0 },
  divider: { marginVertical: 5, backgroundColor: Colors.chartLineGrey },
});
