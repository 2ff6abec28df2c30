/*
 * Lets a customer give a new phone number, which is confirmed by logging in at the bank. A valid
 * number goes to the customer service, and the address that comes back is opened together with the
 * number by openPhoneTupas. Leaving the form ends the bank visit. Two further screens report the
 * outcome, and neither of them reads the form or the store.
 */
import type { TFunction } from 'i18next';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect } from 'react';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { object, string } from 'yup';
import { IconAlert } from '@components/icons/MainIcons';
import { UiButton } from '@components/kit/buttons';
import { ErrorMessages } from '@components/kit/errorMessages';
import { UiFormAutoFocus } from '@components/kit/focusChain';
import { UiTextInputFormAutoFocus } from '@components/kit/forms';
import { useLayout } from '@components/kit/layout';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { DoneScreen, SuccessMessage } from '@components/kit/statusViews';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { customerPage } from '@components/screens/app/customerStep';
import { customers } from '@core/backend/customer/customerService';
import { endBankVisit } from '@core/bank/bankVisit';
import { phoneNumberRegex } from '@core/helpers/formatTexts';
import { appStore } from '@core/stores/appStore';
import { CurrentValue } from './CurrentValue';
import { valueOrUnknown } from './knownTexts';
import { openPhoneTupas } from './openTupas';

/**
 * The schema is a function of t, so that its messages come in the language in use. The pattern
 * comes from phoneNumberRegex, and a missing number has its own message.
 */
const schema = (t: TFunction) =>
  object({
    phone: string()
      .matches(phoneNumberRegex, t(ErrorMessages.checkPhoneNumber))
      .required(t(ErrorMessages.required)),
  });

/**
 * An observer, because the current number below is read from the store while rendering and must
 * follow it.
 */
const ChangePhoneForm = observer(function ChangePhoneForm() {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const form = useSchemaForm({ schema, defaultValues: { phone: '' } });
  // Runs only when the schema accepts the number. The number is used twice: the service needs it
  // to make the address, and openPhoneTupas gets it along with that address. A rejected request
  // means that nothing is opened.
  const submit = form.handleSubmit(async ({ phone }) =>
    openPhoneTupas(await customers.getTupasUrlChangePhone(phone), phone),
  );
  // The phone may not tell that the bank's page was closed.
  useEffect(() => () => void endBankVisit('phone'), []);

  return (
    <FormProvider {...form}>
      <Title>{t('profile.change-phonenumber')}</Title>
      <Paragraph>{t('profile.phonenumber-change-info')}</Paragraph>
      <CurrentValue
        label={t('profile.current-phone')}
        value={valueOrUnknown(appStore.activeCustomer.phone, t)}
      />
      <UiFormAutoFocus>
        <UiTextInputFormAutoFocus
          name="phone"
          type="digits"
          // The keyboard of digits lacks the "+" on some phones.
          keyboardType="phone-pad"
          label={t('form.phone-number')}
          grayBackground={isSmall}
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      </UiFormAutoFocus>
      <UiButton title={t('profile.proceed-to-login')} onPress={submit} />
    </FormProvider>
  );
});

/**
 * The form contains no frame of its own; customerPage wraps it for use as a screen.
 */
export const ChangePhoneScreen = customerPage(ChangePhoneForm);

export function ChangePhoneDoneScreen() {
  const { t } = useTranslation();
  return (
    <DoneScreen>
      <SuccessMessage title={t('profile.phone-changed')} />
    </DoneScreen>
  );
}

/**
 * Used for both the title and the paragraph of the error screen, since centring the items of a
 * View does not centre the lines of a text that wraps. The const assertion keeps 'center' narrow
 * enough for the style types.
 */
const centred = { textAlign: 'center' } as const;

/**
 * Local to this module and different from the kit's component of the same name: it takes a title
 * and any children, which stand below the icon.
 */
const ErrorMessage = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={{ alignItems: 'center' }}>
    <IconAlert style={{ marginTop: Spacing.S48, marginBottom: Spacing.S16 }} />
    <Title style={centred}>{title}</Title>
    {children}
  </View>
);

/** For every change that the bank confirms. */
export function ChangePhoneErrorScreen() {
  // The texts name no phone number, so the same screen fits other changes as well. The advice is
  // to log in at the bank as the person who is signed in here.
  const { t } = useTranslation();
  return (
    <DoneScreen>
      <PaddingHorizontal>
        <ErrorMessage title={t('validation.unknown-error')}>
          <Paragraph style={centred}>{t('validation.use-same-login-as-signed')}</Paragraph>
        </ErrorMessage>
      </PaddingHorizontal>
    </DoneScreen>
  );
}
