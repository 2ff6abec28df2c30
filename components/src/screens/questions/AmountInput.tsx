import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { UiTextInputFormAutoFocus } from '@components/kit/forms';
import { amountLength } from './amounts';

const LONGEST_AMOUNT = 6;

interface AmountInputProps {
  name: string;
  label: string;
  returnKeyType: 'next' | 'done';
}

/** Takes euros. An amount that is longer already keeps its digits. */
export function AmountInput(props: AmountInputProps) {
  const { getValues } = useFormContext<Record<string, string>>();
  const [longest] = useState(() => Math.max(LONGEST_AMOUNT, amountLength(getValues(props.name))));
  return (
    <UiTextInputFormAutoFocus
      {...props}
      type="digits"
      // A limit of the input's own would count the blanks, and cut "100 000" to another amount.
      accepts={(text) => amountLength(text) <= longest}
      grayBackground
    />
  );
}
