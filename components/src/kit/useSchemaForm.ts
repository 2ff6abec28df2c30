import { yupResolver } from '@hookform/resolvers/yup';
import type { TFunction } from 'i18next';
import { useEffect, useRef } from 'react';
import { type DefaultValues, type FieldValues, type ResolverResult, useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { AnyObjectSchema } from 'yup';

interface SchemaFormOptions<Values extends FieldValues> {
  /** Builds the rules, their messages in the current language. */
  schema: (t: TFunction) => AnyObjectSchema;
  defaultValues: DefaultValues<Values>;
}

/**
 * The state of a form whose inputs are bound by name. An error shows once its field is touched, and submitting
 * touches every field. The values are submitted as they were entered, once however often the button is pressed.
 */
export function useSchemaForm<Values extends FieldValues>({
  schema,
  defaultValues,
}: SchemaFormOptions<Values>) {
  const { t } = useTranslation();
  const form = useForm<Values>({
    defaultValues,
    mode: 'onBlur',
    reValidateMode: 'onBlur',
    resolver: async (values, context, options) => {
      const { errors } = await yupResolver(schema(t))(withoutEmptyTexts(values), context, options);
      return { values, errors } as ResolverResult<Values>;
    },
  });
  const { subscribe, trigger, getErrors, handleSubmit } = form;

  // One field's rule may read another, so every change is checked against all rules.
  useEffect(
    () => subscribe({ formState: { values: true }, callback: () => void trigger() }),
    [subscribe, trigger],
  );

  // The errors that show are still in the old language.
  useEffect(() => {
    if (Object.keys(getErrors()).length > 0) trigger();
  }, [t, getErrors, trigger]);

  const isRunning = useRef(false);
  const touchAndSubmit: typeof handleSubmit = (onValid, onInvalid) => (event) => {
    // A second press comes before the button has been disabled.
    if (isRunning.current) return Promise.resolve(undefined);
    isRunning.current = true;
    return trigger(undefined, { shouldTouch: true })
      .then(() => handleSubmit(onValid, onInvalid)(event))
      .finally(() => {
        isRunning.current = false;
      });
  };

  return { ...form, handleSubmit: touchAndSubmit };
}

/** An empty field is a missing one: the rules on a value's form don't speak about it. */
function withoutEmptyTexts<Value>(value: Value): Value {
  if (value === '' || value === null) return undefined as Value;
  if (Array.isArray(value)) return value.map(withoutEmptyTexts) as Value;
  if (Object.prototype.toString.call(value) !== '[object Object]') return value;
  const entries = Object.entries(value as object).map(([key, entry]) => [key, withoutEmptyTexts(entry)]);
  return Object.fromEntries(entries);
}
