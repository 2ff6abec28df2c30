/*
 * Shows the current option in a titled field and opens the choice in a modal. The parent owns the
 * selected option, while the state here says only whether the modal is open. A choice goes from
 * OptionChoice through choose to onChange, and shows in the field once the parent passes it back
 * as selectedItem. Which OptionChoice is drawn depends on the platform, so both files must keep
 * the same props.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconChevronDown, IconChevronUp } from '@components/icons/ChevronIcons';
import { TextBold, TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { UiModal } from '@components/kit/uiModal';
import { Colors } from '@core/constants/Colors';
import { OptionChoice } from './OptionChoice';
import type { SelectOption } from './selectOption';

interface SelectDropdownProps {
  items: readonly SelectOption[];
  selectedItem: SelectOption;
  onChange: (item: SelectOption) => void;
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** A field whose options open over the screen. Only a choice closes them. */
export function SelectDropdown({ items, selectedItem, onChange, title, style }: SelectDropdownProps) {
  // The field sets this to true and does not toggle it; choose is what sets it back.
  const [isOpen, setOpen] = useState(false);
  // Also runs for the option that is already selected, so onChange must bear getting the same one
  // again.
  const choose = (item: SelectOption) => {
    onChange(item);
    setOpen(false);
  };
  return (
    <>
      <Select
        title={title}
        label={selectedItem.label}
        isOpen={isOpen}
        onPress={() => setOpen(true)}
        style={style}
      />
      <UiModal isVisible={isOpen}>
        <OptionChoice title={title} items={items} selectedItem={selectedItem} onChoose={choose} />
      </UiModal>
    </>
  );
}

interface SelectProps {
  title: string;
  label: string;
  isOpen: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The label for screen readers joins title and value, as in "Valitse kuukausi: Maaliskuu". Tests
 * find the field by it and split it at the colon.
 */
const Select = ({ title, label, isOpen, onPress, style }: SelectProps) => {
  // Capitalised because JSX takes a lower-case name for a built-in element.
  const Chevron = isOpen ? IconChevronUp : IconChevronDown;
  return (
    <UiTouchable
      accessibilityLabel={`${title}: ${label}`}
      accessibilityState={{ expanded: isOpen }}
      onPress={onPress}
      style={[styles.field, style]}
    >
      <View style={styles.title}>
        <TextDefault type="t4">{title}</TextDefault>
      </View>
      <TextBold numberOfLines={1} style={styles.label}>
        {label}
      </TextBold>
      <Chevron color={Colors.text} />
    </UiTouchable>
  );
};

/**
 * The title is placed absolutely, so it takes no width in the row and the label starts at the left
 * padding. Its background has to match that of the field.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: Spacing.S16,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: BorderRadius.small,
    backgroundColor: Colors.white,
  },
  // Across the border, which it hides behind itself.
  title: {
    position: 'absolute',
    top: -8,
    left: Spacing.S10,
    paddingHorizontal: Spacing.S4,
    backgroundColor: Colors.white,
  },
  label: { flex: 1 },
});
