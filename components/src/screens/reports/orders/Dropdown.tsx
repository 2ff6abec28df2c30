/*
 * Shows a form field as a line of text that unfolds a scrolling list of options below itself. The
 * chosen value lives in the surrounding form, and only the open or closed state is kept here. A
 * press on an option writes its value to the form, folds the list and then tells the caller.
 */
import { useState } from 'react';
import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconChevronDown } from '@components/icons/ChevronIcons';
import { keepsFocus } from '@components/kit/buttonPressable';
import { CheckListError } from '@components/kit/checkLists';
import { ListItem } from '@components/kit/lists';
import { useIgnoreSecondPress } from '@components/kit/pressGuard';
import { UiScrollView } from '@components/kit/scrollViews';
import { TextBold } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

interface DropdownOption {
  /**
   * Compared with === to the form's value, so 1 and "1" are different choices. It is also the
   * React key of the row and must be unique within the list.
   */
  value: string | number;
  /** A finished text. */
  label: string;
}

interface DropdownProps {
  /** The field's path in the form's values. */
  name: string;
  options: readonly DropdownOption[];
  /** Insets the closed field at its sides. */
  padding?: boolean;
  /**
   * Draws a line under the last option, and so only while the list is open.
   */
  lastBottomDivider?: boolean;
  /**
   * Called after the form holds the new value, also when the option pressed was already the chosen
   * one.
   */
  onChange?: (option: DropdownOption) => void;
}

/** One choice, held by a field of the surrounding form, whose list unfolds in place. */
export function Dropdown({ name, options, padding, lastBottomDivider = false, onChange }: DropdownProps) {
  const { t } = useTranslation();
  const { field, fieldState } = useController({ name });
  const [isOpen, setOpen] = useState(false);
  const ignoreSecondPress = useIgnoreSecondPress();

  const choose = (option: DropdownOption) => {
    // Comes before the list folds, as that moves whatever stands below it up to where the finger
    // has just been.
    ignoreSecondPress();
    field.onChange(option.value);
    setOpen(false);
    onChange?.(option);
  };

  // The label is looked up from the value at every render; a value that matches no option shows
  // the prompt to choose instead.
  return (
    <View {...keepsFocus}>
      <UiTouchable
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={[styles.field, padding && { paddingHorizontal: Spacing.PADDING }]}
      >
        <TextBold color={Colors.primary} style={styles.choice}>
          {options.find(({ value }) => value === field.value)?.label ?? t('dropdown.choose')}
        </TextBold>
        <IconChevronDown color={Colors.primary} />
      </UiTouchable>
      {isOpen && (
        <UiScrollView nestedScrollEnabled showsVerticalScrollIndicator style={styles.list}>
          {options.map((option, index) => (
            <ListItem
              key={option.value}
              title={option.label}
              checkmark={option.value === field.value}
              reserveSpaceForRightCheckmark
              bottomDivider={lastBottomDivider && index === options.length - 1}
              onPress={() => choose(option)}
            />
          ))}
        </UiScrollView>
      )}
      <View style={!padding && styles.errorInLine}>
        <CheckListError error={fieldState.error?.message} touched={fieldState.isTouched} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', columnGap: Spacing.S8, paddingVertical: Spacing.S8 },
  choice: { flexShrink: 1 },
  // The error brings the inset of a list's rows.
  errorInLine: { marginHorizontal: -Spacing.PADDING },
  list: { height: 300, backgroundColor: Colors.white },
});
