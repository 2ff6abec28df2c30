import { useFormState } from 'react-hook-form';
import { UiFormAutoFocus } from '@components/kit/focusChain';
import { UiTextInputFormAutoFocus } from '@components/kit/forms';

interface SumFieldProps {
  label: string;
  onSubmit: () => void;
}

/** The field `sum` of a form. It says nothing against a sum until it is submitted. */
export function SumField({ label, onSubmit }: SumFieldProps) {
  const { isSubmitted } = useFormState();
  return (
    <UiFormAutoFocus>
      <UiTextInputFormAutoFocus
        name="sum"
        label={label}
        type="digits"
        grayBackground
        returnKeyType="done"
        autoFocus
        touched={isSubmitted}
        onSubmitEditing={onSubmit}
      />
    </UiFormAutoFocus>
  );
}
