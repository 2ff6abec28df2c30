/*
 * Shows a long list in steps: the header, the first rows, a count of shown against total, and a
 * button while rows remain. The number of pages is the only state of its own; the caller holds the
 * rows and draws each through the children function. A changed reset key starts again from the
 * first page.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Box } from '@components/kit/boxes';
import { UiButton } from '@components/kit/buttons';
import { useIgnoreSecondPress } from '@components/kit/pressGuard';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';

const PAGE_SIZE = 20;

/** How many rows show. A new `resetKey` goes back to the first page. */
function usePages(resetKey: string) {
  const [state, setState] = useState({ resetKey, pages: 1 });
  // Setting state while rendering makes React render again at once, before the children, so the
  // old page count never reaches the screen. The condition ends the repetition.
  if (state.resetKey !== resetKey) setState({ resetKey, pages: 1 });
  return {
    size: state.pages * PAGE_SIZE,
    // Counts from the pages of this render, so two calls before the next one add a single page.
    showMore: () => setState({ resetKey, pages: state.pages + 1 }),
  };
}

interface PagedRowsProps<Row> {
  header: ReactNode;
  rows: readonly Row[];
  children: (row: Row) => ReactNode;
  /**
   * Left out, it never changes, and the page count then stays even when the rows are replaced.
   */
  resetKey?: string;
}

/** The rows of a report, twenty more at each press of the button. */
export function PagedRows<Row>({ header, rows, children, resetKey = '' }: PagedRowsProps<Row>) {
  const { t } = useTranslation();
  const { size, showMore } = usePages(resetKey);
  const ignoreSecondPress = useIgnoreSecondPress();
  // With 45 rows the steps are 20, 40 and 45: slice stops at the end, and the button goes.
  const shown = rows.slice(0, size);
  return (
    <View style={styles.list}>
      {header}
      <Box>
        {shown.length === 0 && (
          <TextDefault type="h5" style={styles.empty}>
            {t('reportBox.no-events')}
          </TextDefault>
        )}
        {shown.map((row, index) => (
          // By place: a row has no state of its own, and its id may come twice.
          <Fragment key={index}>{children(row)}</Fragment>
        ))}
      </Box>
      <TextDefault type="t2" style={styles.count}>
        {`${t('report.showing')} ${shown.length}/${rows.length}`}
      </TextDefault>
      {shown.length < rows.length && (
        <UiButton
          title={t('button.load-more')}
          onPress={() => {
            ignoreSecondPress();
            showMore();
          }}
          containerStyle={styles.more}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: 1200, alignSelf: 'center', marginVertical: Spacing.S24 },
  empty: { padding: Spacing.S20 },
  count: { marginVertical: Spacing.S16, textAlign: 'center' },
  more: { width: '100%', maxWidth: 327, alignSelf: 'center' },
});
