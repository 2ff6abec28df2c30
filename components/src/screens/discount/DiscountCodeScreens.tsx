/*
 * Redeems a discount code for the current customer and confirms it on a page of its own. A submit
 * first passes the yup schema, then sends the code with the customer id from the app store. The
 * answer decides the way on: success opens the done route through the flow steps, and a refusal
 * stays on the form as a message under the field.
 */
import type { TFunction } from 'i18next';
import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { object, string } from 'yup';
import { UiButton } from '@components/kit/buttons';
import { ErrorMessages } from '@components/kit/errorMessages';
import { UiFormAutoFocus } from '@components/kit/focusChain';
import { ErrorMessage } from '@components/kit/formErrors';
import { UiTextInputFormAutoFocus } from '@components/kit/forms';
import { useLayout } from '@components/kit/layout';
import { DoneScreen, SuccessMessage } from '@components/kit/statusViews';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { customerPage } from '@components/screens/app/customerStep';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import * as discountService from '@core/backend/discountCode/discountService';
import { ROUTE_PROFILE_DISCOUNT_CODE_DONE } from '@core/constants/ProfileRoutes';
import { appStore } from '@core/stores/appStore';
import { getDiscountErrorMessage } from './discountMessages';

/**
 * Yup trims before it tests, so an entry of spaces alone becomes empty and fails as a missing
 * value.
 */
const schema = (t: TFunction) => object({ code: string().trim().required(t(ErrorMessages.required)) });

/** Redeems a campaign code for the customer in view. */
function DiscountCodeForm() {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const steps = useFlowSteps();
  const [message, setMessage] = useState<string>();
  const form = useSchemaForm({ schema, defaultValues: { code: '' } });
  // Stays true until the promise of the submit handler settles, which keeps the field and the
  // button locked while the request runs.
  const { isSubmitting } = form.formState;

  const submit = form.handleSubmit(async ({ code }) => {
    // A missing response turns into an empty object. That has neither a success mark nor a reason,
    // so it ends in the general error message instead of a crash.
    const { response = {} } = await discountService.useDiscountCode(appStore.customerId, code);
    // Success also clears the refusal of an earlier attempt.
    setMessage(response.isSuccess ? undefined : getDiscountErrorMessage(response, t));
    if (response.isSuccess) steps.open(ROUTE_PROFILE_DISCOUNT_CODE_DONE);
  });

  return (
    <FormProvider {...form}>
      <Title>{t('profile.investmentSection.campaign-code')}</Title>
      <Paragraph>{t('profile.discount-code-usage-info')}</Paragraph>
      <UiFormAutoFocus>
        <UiTextInputFormAutoFocus
          name="code"
          type="name"
          label={t('onboarding.discount-code')}
          returnKeyType="done"
          grayBackground={isSmall}
          editable={!isSubmitting}
          onSubmitEditing={submit}
        />
      </UiFormAutoFocus>
      {message && <ErrorMessage message={message} />}
      <UiButton
        title={t('button.continue')}
        loading={isSubmitting}
        disabled={isSubmitting}
        onPress={submit}
        containerStyle={{ marginTop: Spacing.S24 }}
      />
    </FormProvider>
  );
}

export const DiscountCodeScreen = customerPage(DiscountCodeForm);

export function DiscountCodeDoneScreen() {
  const { t } = useTranslation();
  return (
    <DoneScreen>
      <SuccessMessage title={t('profile.campaign-code-claimed')} />
    </DoneScreen>
  );
}
