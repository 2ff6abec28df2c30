import { useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { ListItem, type ListItemProps } from '@components/kit/lists';
import { TextMedium } from '@components/kit/text';
import { UiTouchable } from '@components/kit/touchables';

interface UiListItemSwitchTextProps extends Pick<
  ListItemProps,
  'topDivider' | 'bottomDivider' | 'containerStyle'
> {
  /** The field's path in the form's values. */
  name: string;
  title: string;
  yesValue: string;
  noValue: string;
}

/** A switch whose field holds one of two texts. */
export function UiListItemSwitchText({
  name,
  title,
  yesValue,
  noValue,
  bottomDivider = false,
  ...item
}: UiListItemSwitchTextProps) {
  const { field } = useController({ name });
  const toggle = () => field.onChange(field.value === noValue ? yesValue : noValue);
  return (
    <ListItem
      {...item}
      title={title}
      bottomDivider={bottomDivider}
      switchProps={{ value: field.value === yesValue, onValueChange: toggle }}
    >
      {/* Beside the switch, not around it: in a browser, a touchable around another fires both. */}
      <UiTouchable aria-hidden focusable={false} hitSlop={TOUCH_MARGIN} onPress={toggle} style={styles.title}>
        <TextMedium style={styles.text}>{title}</TextMedium>
      </UiTouchable>
    </ListItem>
  );
}

const TOUCH_MARGIN = 13;

const styles = StyleSheet.create({
  title: { flex: 1 },
  text: { lineHeight: 22 },
});
