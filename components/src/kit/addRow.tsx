/*
 * Shows an icon and a title as one touchable row and hands the press to the caller. Through
 * keepsFocus a press in a browser leaves the focus in the input that has it.
 */
import { StyleSheet } from 'react-native';
import { IconAddCircle } from '@components/icons/MainIcons';
import { Colors } from '@core/constants/Colors';
import { keepsFocus } from './buttonPressable';
import { TextMedium } from './text';
import { Spacing } from './tokens';
import { UiTouchable } from './touchables';

interface AddRowProps {
  title: string;
  onPress: () => void;
}

/** Adds one more entry to the list that it stands under. */
export const AddRow = ({ title, onPress }: AddRowProps) => (
  <UiTouchable {...keepsFocus} onPress={onPress} style={styles.row}>
    <IconAddCircle style={styles.icon} />
    <TextMedium color={Colors.primary} style={styles.title}>
      {title}
    </TextMedium>
  </UiTouchable>
);

/**
 * Row and title may both shrink, so a long title wraps beside the icon instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  icon: { marginRight: Spacing.S10 },
  title: { flexShrink: 1 },
});
