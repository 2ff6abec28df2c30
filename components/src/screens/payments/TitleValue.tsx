import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLayout } from '@components/kit/layout';
import { TextBold, TextMedium } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';

interface TitleValueProps {
  title: string;
  value: string;
  style?: StyleProp<ViewStyle>;
}

/** One line of payment data: the value stands under its title, or beside it where there is room. */
export const TitleValue = ({ title, value, style }: TitleValueProps) => (
  <View style={[styles.line, useLayout().isNonSmall && styles.row, style]}>
    <TextBold>{title}</TextBold>
    <TextMedium selectable>{value}</TextMedium>
  </View>
);

const styles = StyleSheet.create({
  line: { paddingBottom: Spacing.S16, marginBottom: Spacing.S16, ...SharedStyles.bottomBorder },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
