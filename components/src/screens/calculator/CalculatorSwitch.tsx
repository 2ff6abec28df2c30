/*
 * Draws a labelled switch whose value lives in the parent, or nothing at all when it isn't
 * visible.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { UiSwitch } from '@components/kit/switches';
import { TextMedium } from '@components/kit/text';
import { FontSize, Spacing } from '@components/kit/tokens';

interface CalculatorSwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  /**
   * Hiding the switch doesn't reset `value`: a market value that was counted in stays so.
   */
  visible: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Adds what the customer owns already to the calculation. */
export function CalculatorSwitch({ value, onValueChange, visible, style }: CalculatorSwitchProps) {
  const { t } = useTranslation();
  // Has to stay below the hook, since React needs the same hooks on each render.
  if (!visible) return null;
  // Used twice: the text beside the switch is a separate element, so the switch needs the name for
  // screen readers.
  const label = t('app.calculator.addcurrentinvestments');
  return (
    <FlexRow style={[styles.row, style]}>
      <UiSwitch value={value} onValueChange={onValueChange} aria-label={label} />
      <TextMedium size={FontSize.S12} style={styles.label}>
        {label}
      </TextMedium>
    </FlexRow>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  label: { flexShrink: 1, marginLeft: Spacing.S16 },
});
