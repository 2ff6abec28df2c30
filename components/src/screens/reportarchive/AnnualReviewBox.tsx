/*
 * Shows the reviews of one archive section next to each other in a frame, each with a picture, its
 * title, a line naming the year and a button that opens the file. The section's title is a text
 * key and is translated here, while a report's title is shown as it stands. A report's path is
 * both its React key and what the button opens, so it must be unique within the section.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { pictures } from '@assets/pictures';
import { BoxWithPadding } from '@components/kit/boxes';
import { ButtonSecondaryWithChildren } from '@components/kit/buttons';
import { useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { BorderedContainer } from '@components/screens/reports/documents/BorderedContainer';
import { openArchiveFile } from '@components/screens/reports/documents/openDocument';
import { PdfMark } from '@components/screens/app/PdfMark';
import { Colors } from '@core/constants/Colors';
import { translateText } from '@core/language/translation';
import type { ArchiveReport } from './archiveFiles';
import type { ArchiveSection } from './archiveModel';

/** How the house has managed the customer's wealth in a year. */
export const AnnualReviewBox = ({ section }: { section: ArchiveSection }) => (
  <BoxWithPadding>
    <TextDefault type="h4" accessibilityRole="header" style={styles.heading}>
      {translateText(section.title)}
    </TextDefault>
    <BorderedContainer style={styles.reviews}>
      {section.reports.map((report) => (
        <AnnualReview key={report.path} report={report} />
      ))}
    </BorderedContainer>
  </BoxWithPadding>
);

/**
 * On a small screen the picture, texts and button stand below each other, otherwise in a row. The
 * button holds only a mark, so its accessibility label carries the report's title.
 */
function AnnualReview({ report }: { report: ArchiveReport }) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  // Where the screen is small the conditions give false, which React Native skips in a style.
  return (
    <View style={[styles.review, !isSmall && styles.sideBySide]}>
      <View style={[styles.frame, !isSmall && styles.share]}>
        <Image source={pictures.windPark} resizeMode="cover" style={styles.picture} />
      </View>
      <View style={!isSmall && styles.largeShare}>
        <TextDefault type="h5">{report.title}</TextDefault>
        <TextDefault type="t1">{t('reportArchive.retrospective', { year: report.year })}</TextDefault>
      </View>
      <ButtonSecondaryWithChildren
        accessibilityLabel={`${report.title} PDF`}
        onPress={() => void openArchiveFile(report.path)}
      >
        <PdfMark />
      </ButtonSecondaryWithChildren>
    </View>
  );
}

/**
 * The picture is positioned absolutely and adds no height, hence the frame's minimum of 112. In a
 * row, share replaces the full width with auto so that flex can divide the space: of 300 points
 * left beside the button and gaps, the picture gets 100 and the texts 200.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: Spacing.S16 },
  reviews: {
    flexDirection: 'row',
    columnGap: Spacing.S24,
    marginBottom: 0,
    backgroundColor: Colors.backgroundLightBlue,
  },
  review: { flex: 1, rowGap: Spacing.S16, alignItems: 'flex-start' },
  sideBySide: { flexDirection: 'row', alignItems: 'center', columnGap: Spacing.S24 },
  frame: { width: '100%', minHeight: 112, borderRadius: BorderRadius.default, overflow: 'hidden' },
  share: { flex: 1, width: 'auto' },
  largeShare: { flex: 2 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
