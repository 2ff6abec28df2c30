import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Box, ContentLoader } from '@components/kit/boxes';
import { Spacing } from '@components/kit/tokens';
import { ReportBox } from './ReportBoxes';
import { ReportRow } from './ReportRows';

const SHOWN = 3;
const ROW_HEIGHT = 55;

export interface LatestDocument {
  /** As it is to be shown. */
  date: string;
  name: string;
  open: () => void;
}

interface LatestDocumentsBoxProps extends ComponentProps<typeof ReportBox> {
  /** In the order to show; unknown while they load. One that can't be shown still takes its place. */
  documents?: readonly (LatestDocument | undefined)[];
  emptyText: string;
}

/** The first documents of a list, and the way to all of them. */
export const LatestDocumentsBox = ({ documents, emptyText, ...box }: LatestDocumentsBoxProps) => (
  <ReportBox {...box}>
    <Box style={[styles.rows, !documents && styles.loading]}>
      {!documents && <ContentLoader />}
      {documents?.length === 0 && <ReportRow label={emptyText} />}
      {documents
        ?.slice(0, SHOWN)
        .map(
          (document, index) =>
            document && (
              <ReportRow key={index} value={document.date} label={document.name} onPress={document.open} />
            ),
        )}
    </Box>
  </ReportBox>
);

const styles = StyleSheet.create({
  rows: { paddingHorizontal: Spacing.S16 },
  loading: { height: SHOWN * ROW_HEIGHT, justifyContent: 'center' },
});
