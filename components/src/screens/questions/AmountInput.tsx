import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { UiTextInputFormAutoFocus } from '@components/kit/forms';

const LONGEST_AMOUNT = 6;

interface AmountInputProps {
  name: string;
  label: string;
  returnKeyType: 'next' | 'done';
}

/** Takes euros. An amount that is longer already keeps its digits: phones cut a text at the limit. */
export function AmountInput(props: AmountInputProps) {
  const { getValues } = useFormContext<Record<string, string>>();
  const [maxLength] = useState(() => Math.max(LONGEST_AMOUNT, getValues(props.name).length));
  return <UiTextInputFormAutoFocus {...props} type="digits" maxLength={maxLength} grayBackground />;
}
