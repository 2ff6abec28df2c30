/*
 * Keeps a provisional option in local state while the wheel turns, and passes it to the parent
 * through onChoose when the button is pressed.
 */
import { Picker } from '@react-native-picker/picker';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { UiButton } from '@components/kit/buttons';
import { TextBold } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import type { OptionChoiceProps } from './selectOption';

/** The wheel only proposes: the button chooses. */
export function OptionChoice({ title, items, selectedItem, onChoose }: OptionChoiceProps) {
  const { t } = useTranslation();
  // Turns the bare number from the wheel back into a whole option. A number that no option has
  // gives the first one, so items must not be empty.
  const withValue = (value: number) => items.find((item) => item.value === value) ?? items[0];
  // Read from selectedItem on mount only; a later change of that prop does not move the wheel.
  const [pending, setPending] = useState(() => withValue(selectedItem.value));
  return (
    <View style={styles.sheet}>
      <TextBold accessibilityRole="header">{title}</TextBold>
      <Picker selectedValue={pending.value} onValueChange={(value) => setPending(withValue(value))}>
        {items.map(({ label, value }) => (
          <Picker.Item key={value} label={label} value={value} color={Colors.text} />
        ))}
      </Picker>
      <UiButton title={t('dropdown.choose')} onPress={() => onChoose(pending)} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: Spacing.S24, backgroundColor: Colors.white },
});
