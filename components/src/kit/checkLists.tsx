import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { translateText } from '@core/language/translation';
import { useAnnouncement } from './announcement';
import { ListItem } from './lists';
import { TextBold } from './text';
import { Spacing } from './tokens';

/** One row of a list. The label is a translation key, or a finished text. */
interface CheckOption {
  label: string;
  value: string;
}

interface CheckListProps {
  options: readonly CheckOption[];
  /** False leaves out the line under the last row. */
  lastBottomDivider?: boolean;
}

interface CheckRowsProps extends CheckListProps {
  role: 'radio' | 'checkbox';
  isChecked: (value: string) => boolean;
  isDisabled?: (value: string) => boolean;
  onPress: (value: string) => void;
  noPadding?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
}

function CheckRows({
  options,
  role,
  isChecked,
  isDisabled,
  onPress,
  lastBottomDivider,
  noPadding,
  itemStyle,
}: CheckRowsProps) {
  useTranslation();
  return (
    <View role={role === 'radio' ? 'radiogroup' : 'group'}>
      {options.map(({ label, value }, index) => (
        <ListItem
          key={value}
          role={role}
          title={translateText(label)}
          checkmark={isChecked(value)}
          checkmarkNotChecked={!isChecked(value)}
          reserveSpaceForRightCheckmark
          disabled={isDisabled?.(value)}
          topDivider={index > 0}
          bottomDivider={index === options.length - 1 && lastBottomDivider !== false}
          noPadding={noPadding}
          containerStyle={itemStyle}
          onPress={() => onPress(value)}
        />
      ))}
    </View>
  );
}

interface CheckListErrorProps {
  error?: string;
  /** Until its field is touched, an error stays hidden. */
  touched?: unknown;
}

export function CheckListError({ error, touched }: CheckListErrorProps) {
  const shownError = touched ? error : undefined;
  const alert = useAnnouncement(shownError);
  if (!shownError) return null;
  return (
    <TextBold {...alert} color={Colors.error} style={errorPlace}>
      {shownError}
    </TextBold>
  );
}

interface CheckListFormProps extends CheckListProps {
  /** The field's path in the form's values. */
  name: string;
}

/** One choice, held by a field of the surrounding form. Once made, it can be changed but not taken back. */
export function CheckListSingleForm({
  name,
  padding,
  ...list
}: CheckListFormProps & { /** Keeps the rows' own inset. */ padding?: boolean }) {
  const { field, fieldState } = useController({ name });
  return (
    <View>
      <CheckRows
        {...list}
        role="radio"
        noPadding={!padding}
        isChecked={(value) => field.value === value}
        onPress={field.onChange}
      />
      <CheckListError error={fieldState.error?.message} touched={fieldState.isTouched} />
    </View>
  );
}

const toggled = (values: readonly string[], value: string) =>
  values.includes(value) ? values.filter((entry) => entry !== value) : [...values, value];

/** Any number of choices, held as a list by a field of the surrounding form. */
export function CheckListMultiple({ name, ...list }: CheckListFormProps) {
  const { field, fieldState } = useController({ name });
  const values: readonly string[] = field.value ?? [];
  return (
    <View>
      <CheckRows
        {...list}
        role="checkbox"
        noPadding
        isChecked={(value) => values.includes(value)}
        onPress={(value) => field.onChange(toggled(values, value))}
      />
      <CheckListError error={translateText(fieldState.error?.message ?? '')} touched={fieldState.isTouched} />
    </View>
  );
}

interface CheckListMultipleStandaloneProps extends CheckListProps {
  value?: readonly string[];
  /** What can neither be ticked nor cleared. */
  disabled?: readonly string[];
  onChangeText: (values: string[]) => void;
  itemStyle?: StyleProp<ViewStyle>;
}

/** Any number of choices, held by the caller. */
export const CheckListMultipleStandalone = ({
  value: values = [],
  disabled = [],
  onChangeText,
  ...list
}: CheckListMultipleStandaloneProps) => (
  <CheckRows
    {...list}
    role="checkbox"
    isChecked={(value) => values.includes(value)}
    isDisabled={(value) => disabled.includes(value)}
    onPress={(value) => onChangeText(toggled(values, value))}
  />
);

const errorPlace = { marginTop: Spacing.S16, paddingHorizontal: Spacing.PADDING };
