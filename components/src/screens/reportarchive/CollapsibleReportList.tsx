/*
 * Shows statements in a list that unfolds under a heading, where pressing a row opens that
 * statement. The list keeps its own open state and leaves the drawing of the heading and the
 * dividers to FoldableRows. The state is not a flag but the contents the list was opened for, so
 * the owner need not close it when the statements change.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { documentFrame } from '@components/screens/reports/documents/BorderedContainer';
import { openStatement } from '@components/screens/reports/documents/openDocument';
import { PdfMark } from '@components/screens/app/PdfMark';
import type { PublicationServiceDocument } from '@core/backend/reports/archive';
import { formatDateWithoutLeadingZeros } from '@core/helpers/formatDates';
import { BANK_STATEMENT, YEARLY_BANK_STATEMENT } from './archiveNames';
import { FoldableRows } from './FoldableRows';

interface CollapsibleReportListProps {
  items: readonly PublicationServiceDocument[];
  title: string;
}

/** What is known of a statement's title. */
function titleParts({ reportId, iban, name, endDate }: PublicationServiceDocument) {
  // Empty parts are dropped before joining: with an iban the title is Tiliote, a dash and the
  // iban, without one just Tiliote.
  if (reportId === BANK_STATEMENT) return ['Tiliote', iban];
  // Other kinds give no parts and so an empty title, but their rows can still be pressed.
  return reportId === YEARLY_BANK_STATEMENT ? [name, formatDateWithoutLeadingZeros(endDate)] : [];
}

/** Statements behind a heading. It closes when it is given others; the same ones in a new list are no others. */
export function CollapsibleReportList({ items, title }: CollapsibleReportListProps) {
  // Compared as text, since two arrays with equal contents are never === to each other. The order
  // counts too.
  const contents = JSON.stringify(items);
  const [openContents, setOpenContents] = useState<string>();
  const isOpen = openContents === contents;
  // Setting state while rendering makes React render again at once, and the cleared value ends the
  // loop. Without this line, going to other statements and back would find the list open again.
  if (openContents && !isOpen) setOpenContents(undefined);

  return (
    <View style={styles.list}>
      <FoldableRows
        title={title}
        isOpen={isOpen}
        onToggle={() => setOpenContents(isOpen ? undefined : contents)}
      >
        {items.map((statement, index) => (
          <CollapsibleReportListItemComponent
            key={index}
            title={titleParts(statement).filter(Boolean).join(' - ')}
            onPress={() => void openStatement(statement)}
          />
        ))}
      </FoldableRows>
    </View>
  );
}

interface CollapsibleReportListItemProps {
  title: string;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The title takes the free width, which keeps the mark at the end of the row.
 */
export const CollapsibleReportListItemComponent = ({
  title,
  onPress,
  containerStyle,
}: CollapsibleReportListItemProps) => (
  <UiTouchable onPress={onPress} style={[styles.item, containerStyle]}>
    <TextDefault type="t2" style={styles.title}>
      {title}
    </TextDefault>
    <PdfMark />
  </UiTouchable>
);

const styles = StyleSheet.create({
  list: {
    marginBottom: Spacing.S8,
    ...documentFrame,
  },
  item: { flexDirection: 'row', alignItems: 'center', columnGap: Spacing.S8, padding: Spacing.S16 },
  title: { flex: 1 },
});
