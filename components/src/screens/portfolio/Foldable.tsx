/*
 * Renders a pressable header and, while it is open, the children below it. The open state is held
 * inside, so a parent can close it only by mounting it anew.
 */
import { type PropsWithChildren, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconChevronDown, IconChevronUp } from '@components/icons/ChevronIcons';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

interface FoldableProps {
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** A row that shows and hides what lies under it. It begins closed. */
export function Foldable({ label, style, children }: PropsWithChildren<FoldableProps>) {
  // Folding removes the children instead of hiding them, so any state they hold is lost and they
  // start afresh when opened again.
  const [isOpen, setOpen] = useState(false);
  // Holds a component, not an element; the capital letter is what lets JSX render it by this name.
  const Chevron = isOpen ? IconChevronUp : IconChevronDown;
  return (
    <View style={style}>
      <UiTouchable
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={styles.header}
      >
        <TextDefault type="t2">{label}</TextDefault>
        <Chevron color={Colors.text} />
      </UiTouchable>
      {isOpen && children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.PADDING,
    paddingVertical: Spacing.S16,
    ...SharedStyles.topBorder,
  },
});
