/*
 * Loads the archive of the customer in the app store and shows it under a row of year tabs. The
 * content settles on one of four states: error, loading, empty or loaded. The selected year lives
 * in the component that is mounted for the last of these, so the choice is lost whenever another
 * state takes its place.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SectionBoundary } from '@components/kit/boundaries';
import { BoxWithPadding } from '@components/kit/boxes';
import { ErrorWithRetry } from '@components/kit/statusViews';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { TabButton } from '@components/screens/reports/documents/TabButton';
import { ListLoadingIndicator, ReportPage } from '@components/screens/reports/ReportPage';
import { useReply } from '@core/loading/useReply';
import { appStore } from '@core/stores/appStore';
import type { ReportArchive } from './archiveModel';
import { ArchiveYearSections } from './ArchiveYearSections';
import { loadArchive } from './loadArchive';
import { yearTitle } from './yearTitle';

/** Every document that the customer has been sent, a year at a time. */
export const ReportArchiveScreen = () => (
  <ReportPage>
    <ReportArchiveContent />
  </ReportPage>
);

const ReportArchiveContent = observer(function ReportArchiveContent() {
  const { t } = useTranslation();
  const { customerId } = appStore;
  // The same id serves as the key of the reply and as the argument of the load, so the two must
  // change together.
  const { reply, loading, error, retry } = useReply(customerId, () => loadArchive(customerId));
  // Comes before the loading check, as an error without a reply would otherwise show the loading
  // indicator and no way to retry.
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (loading || !reply) return <ListLoadingIndicator />;
  // An archive without years is a proper reply, but it must not reach ArchiveYears, which needs at
  // least one key.
  if (Object.keys(reply).length === 0) {
    return (
      <BoxWithPadding>
        <TextDefault type="h6">{t('reportArchive.no-reports')}</TextDefault>
      </BoxWithPadding>
    );
  }
  return <ArchiveYears archive={reply} />;
});

/** What is no year comes last. */
const newestFirst = (a: string, b: string) => (Number(b) || 0) - (Number(a) || 0);

/** Each load draws it anew, on the newest year. */
function ArchiveYears({ archive }: { archive: ReportArchive }) {
  // newestFirst counts a key that is no number as 0, so the tabs run 2023, 2021, NaN. It sorts the
  // new array from Object.keys and leaves the archive alone.
  const { t } = useTranslation();
  // Whole-number keys are listed rising, whatever order they were added in, so of 2021 and 2023
  // the last is 2023. The assertion rests on the check for an empty archive above.
  const [selectedYear, setSelectedYear] = useState(Object.keys(archive).at(-1)!);
  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.years}>
        {Object.keys(archive)
          .sort(newestFirst)
          .map((year) => (
            <TabButton
              key={year}
              isSmall
              title={yearTitle(year, t)}
              selectedCategory={yearTitle(selectedYear, t)}
              setSelectedCategory={() => setSelectedYear(year)}
            />
          ))}
      </ScrollView>
      <View style={styles.sections}>
        {/* The other years stay within reach of one that can't be drawn. */}
        <SectionBoundary data={[selectedYear]}>
          <ArchiveYearSections archiveYear={archive[selectedYear]} />
        </SectionBoundary>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  years: { flexGrow: 0 },
  sections: { rowGap: Spacing.S24 },
});
