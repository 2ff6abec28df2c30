/*
 * Ties the switch at the end of a list row to a form field, which alone holds the value.
 */
import { useController } from 'react-hook-form';
import { ListItem, type ListItemProps } from './lists';

interface UiListItemSwitchProps extends Pick<
  ListItemProps,
  'title' | 'textStyle' | 'containerStyle' | 'topDivider' | 'bottomDivider'
> {
  /** The path of a true-or-false field of the surrounding form. */
  name: string;
  /** Runs before the form changes. */
  onChangeText?: (value: boolean) => void;
}

/**
 * Unlike in `ListItem`, leaving `bottomDivider` out means no line.
 */
export function UiListItemSwitch({
  name,
  onChangeText,
  bottomDivider = false,
  ...item
}: UiListItemSwitchProps) {
  // No `control` is passed, so a `FormProvider` has to stand above this row.
  const { field } = useController({ name });
  // `Boolean` shows a field without a value as off.
  return (
    <ListItem
      {...item}
      bottomDivider={bottomDivider}
      noPadding
      switchProps={{
        value: Boolean(field.value),
        onValueChange: (value) => {
          onChangeText?.(value);
          field.onChange(value);
        },
      }}
    />
  );
}
