/*
 * Draws a heading with a chevron and, while open, the rows beneath it, each below a divider. It
 * keeps no state: the owner passes isOpen in and changes it when onToggle is called.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconChevronDown, IconChevronUp } from '@components/icons/ChevronIcons';
import { DividerNoMargin } from '@components/kit/layoutPieces';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

interface FoldableRowsProps {
  title: string;
  isOpen: boolean;
  onToggle: () => void;
  /** One element for each row. */
  children: ReactNode;
}

/** A heading that shows and hides the rows under it. */
export function FoldableRows({ title, isOpen, onToggle, children }: FoldableRowsProps) {
  const Chevron = isOpen ? IconChevronUp : IconChevronDown;
  // Children.map wraps each child separately, so a fragment would count as one row with one
  // divider. Closed rows are not mounted, and any state inside them is lost on closing.
  return (
    <>
      <UiTouchable accessibilityState={{ expanded: isOpen }} onPress={onToggle} style={styles.header}>
        <TextDefault type="t2" style={styles.title}>
          {title}
        </TextDefault>
        <Chevron color={Colors.text} />
      </UiTouchable>
      {isOpen &&
        Children.map(children, (row) => (
          <View>
            <DividerNoMargin />
            {row}
          </View>
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', padding: Spacing.S16 },
  title: { flex: 1 },
});
