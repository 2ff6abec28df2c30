import { StyleSheet } from 'react-native';
import { Spacing } from '@components/kit/tokens';

/** Shared by headings and rows, so that each heading stands over its cells. */
export const OwnershipRowStyles = StyleSheet.create({
  row: { alignItems: 'center', paddingVertical: Spacing.S16, paddingRight: Spacing.S16 },
  name: { flex: 8, paddingLeft: Spacing.S16, paddingRight: Spacing.S8 },
  document: { flex: 1, alignItems: 'center', textAlign: 'center' },
  number: { flex: 3, maxWidth: 120, paddingLeft: Spacing.S8, textAlign: 'right' },
  narrowNumber: { flex: 2, maxWidth: 120, paddingLeft: Spacing.S8, textAlign: 'right' },
});
