/*
 * Lays out rows with a label at the start and its value at the end. `LabelValue` is the base that
 * two variants wrap with spacing, while `ValueLabel` is a row of fixed height with a bottom border
 * and a loading state. Labels may shrink, so a long one wraps instead of pushing its value out.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { FlexRow } from './layout';
import { TextBold, TextDefault, TextMedium } from './text';
import { SharedStyles, Spacing } from './tokens';

export interface LabelValueProps {
  label: string;
  value?: string;
  /** Takes the place of the value, for example a coloured percentage. */
  valueComponent?: ReactNode;
  labelComponent?: 'bold';
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * `valueComponent` gives way to `value` only when it is null or undefined; a 0 or an empty string
 * still takes the place.
 */
export const LabelValue = ({
  label,
  value,
  valueComponent,
  labelComponent,
  containerStyle,
}: LabelValueProps) => (
  <FlexRow style={[styles.spread, containerStyle]}>
    <TextDefault type={labelComponent === 'bold' ? 'h5' : 't1'} style={styles.shrinking}>
      {label}
    </TextDefault>
    {valueComponent ?? <TextDefault type="h5">{value}</TextDefault>}
  </FlexRow>
);

/**
 * The margin is only a default: a `containerStyle` from the caller replaces it entirely.
 */
export const LabelValueWithMargin = (props: LabelValueProps) => (
  <LabelValue containerStyle={{ marginVertical: Spacing.S24 }} {...props} />
);

/**
 * Here the caller's style is merged after the padding, so the padding stays unless that style sets
 * its own.
 */
export const LabelValueWithPadding = ({ containerStyle, ...props }: LabelValueProps) => (
  <LabelValue {...props} containerStyle={[{ padding: Spacing.S16 }, containerStyle]} />
);

interface ValueLabelProps {
  label: string;
  value?: ReactNode;
  loading?: boolean;
  hidden?: boolean;
}

/**
 * While loading, the spinner takes the value's place and the label stays; `hidden` wins over both
 * and leaves no row.
 */
export const ValueLabel = ({ label, value, loading, hidden }: ValueLabelProps) =>
  hidden ? null : (
    <FlexRow style={[styles.spread, styles.line]}>
      <TextMedium style={styles.shrinking}>{label}</TextMedium>
      {loading ? (
        <View style={styles.white}>
          <ActivityIndicator color={Colors.gray30} />
        </View>
      ) : (
        <TextBold style={styles.value}>{value}</TextBold>
      )}
    </FlexRow>
  );

const styles = StyleSheet.create({
  spread: { justifyContent: 'space-between', alignItems: 'center', columnGap: Spacing.S16 },
  shrinking: { flexShrink: 1 },
  line: { height: 56, paddingHorizontal: Spacing.S16, ...SharedStyles.bottomBorder },
  value: { flexShrink: 1, textAlign: 'right' },
  white: { backgroundColor: Colors.white },
});
