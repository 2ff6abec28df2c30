/*
 * Draws a pressable row with a document's title and a PDF mark. The title goes through
 * replaceNameParts with the language of the app store, which is read while rendering, hence the
 * observer.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { documentFrame } from '@components/screens/reports/documents/BorderedContainer';
import { PdfMark } from '@components/screens/app/PdfMark';
import { replaceNameParts } from '@components/screens/reports/nameTables';
import { appStore } from '@core/stores/appStore';

interface ReportListItemProps {
  /**
   * May be left out when a title is given. An empty title also falls back on this one, and with
   * neither the row shows empty text.
   */
  report?: { title?: string };
  /** Takes the place of the report's own. */
  title?: string;
  /**
   * The row opens nothing itself; the caller decides what a press does.
   */
  onPress: () => void;
  /**
   * Applied after the row's own style, so it wins where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** One document of the archive. */
export const ReportListItem = observer(function ReportListItem({
  report,
  title,
  onPress,
  containerStyle,
}: ReportListItemProps) {
  return (
    <UiTouchable onPress={onPress} style={[styles.row, containerStyle]}>
      <TextDefault type="t2" style={styles.name}>
        {replaceNameParts(title || report?.title || '', appStore.currentLanguage)}
      </TextDefault>
      <PdfMark />
    </UiTouchable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: Spacing.S8,
    marginBottom: Spacing.S8,
    padding: Spacing.S16,
    ...documentFrame,
  },
  name: { flex: 1 },
});
