/*
 * Shows the text input in its different states: empty, focused, filled, locked, wrong, with a
 * unit, with an action, in several lines, and three to a row. Each sample goes through a small
 * wrapper that holds its text, so one can type into a sample without affecting the others.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import type { UiTextInputProps } from '@components/kit/inputProps';
import { UiTextInput } from '@components/kit/inputs';

/**
 * Takes `value` only as the starting text, '' if none is given, and passes the remaining props on
 * untouched.
 */
function Field({ value: start = '', ...props }: UiTextInputProps) {
  // `start` counts on the first render only; later the typed text rules. `value` and
  // `onChangeText` come after the spread below, so they win over anything of the same name in
  // `props`.
  const [value, setValue] = useState(start);
  return <UiTextInput {...props} value={value} onChangeText={setValue} />;
}

/** The input in all its states. */
export function InputGallery() {
  const { t } = useTranslation();
  // An error together with `touched`, spread into one filled and one empty field to show the error
  // both ways.
  const wrong = { error: t('validation.email-incorrect'), touched: true };
  // Holds the translation key itself, unlike the labels, which go through `t` here.
  const info = [{ text: 'questions.customersForm.phone-info' }];
  return (
    <>
      <Field label={t('email')} />
      <Field label={t('email')} forceFocused />
      <Field label={t('email')} value="anna.virtanen@kovra.example" touched />
      <Field label={t('email')} value="anna.virtanen@kovra.example" editable={false} />
      <Field label={t('email')} value="anna.virtanen" {...wrong} />
      <Field label={t('email')} {...wrong} />
      <Field label={t('password')} value="kymmenen merkkiä" useEyeOnOff editable />
      <Field label={t('form.identity-number')} requiredNotFilled />
      <Field label={t('form.phone-number')} infoLabel={info} />
      <Field label={t('form.phone-number')} value="+358 00 000 0000" infoLabel={info} />
      <Field label={t('invest.sum')} value="12 000" unitLabel="€" hideCheckCircle />
      <Field
        label={t('onboarding.discount-code')}
        value="KEVÄT"
        actionLabel={t('onboarding.discount-code-use')}
        onActionPress={() => undefined}
      />
      <Field label={t('feedback.form')} value={'Yksi\nKaksi'} multiline height={88} hideCheckCircle />
      <View style={styles.captioned}>
        <Field label={t('form.day')} value="24" disableFloatingLabel containerStyle={styles.third} />
        <Field label={t('form.month')} disableFloatingLabel containerStyle={styles.third} />
        <Field label={t('form.year')} disableFloatingLabel forceFocused containerStyle={styles.third} />
      </View>
    </>
  );
}

/**
 * With `flex: 1` the three date fields share the row equally after its two gaps: in a row 332
 * wide, each gets (332 - 32) / 3 = 100.
 */
const styles = StyleSheet.create({
  captioned: { flexDirection: 'row', gap: 16, marginTop: 24 },
  third: { flex: 1 },
});
