import { type PropsWithChildren, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { UiButton } from '@components/kit/buttons';
import { ErrorMessages } from '@components/kit/errorMessages';
import { UiTextInput } from '@components/kit/inputs';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { TextDefault, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { validateIban } from '@core/backend/customer/customerService';
import { Colors } from '@core/constants/Colors';
import { ROUTE_CONTRACT_ACCOUNT_NUMBER } from '@core/constants/ContractRoutes';
import { ROUTE_ONBOARDING_ACCOUNT_NUMBER } from '@core/constants/OnboardingRoutes';
import { formatIban } from '@core/helpers/formatTexts';
import { wait } from '@core/helpers/wait';
import type { Navigate } from '@core/navigation/routeParams';
import { nextContractRoute, nextOnboardingRoute } from '@core/questionnaire/questionRouting';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { useFlowSteps } from './flowSteps';

/** A Finnish account number with its spaces. */
const LONGEST_NUMBER = 22;
/** The number is seen in its final form before the next screen comes. */
const MOVE_AFTER_MS = 400;

/** The questionnaire's record of the customer, or the one that the app shows. */
const customerRecord = () => questionStore.customerMaybe ?? appStore.activeCustomer;

/** The number in its final form; nothing when the bank knows no such account. */
async function checkedNumber(number: string) {
  if (!number) return undefined;
  const { success, response } = await validateIban(number);
  return success ? formatIban(response || number) : undefined;
}

function openNextStep(open: Navigate) {
  const next = questionStore.isContractUpdate
    ? nextContractRoute(ROUTE_CONTRACT_ACCOUNT_NUMBER)
    : nextOnboardingRoute(ROUTE_ONBOARDING_ACCOUNT_NUMBER);
  if (next) open(next);
}

interface AccountNumberFormProps extends PropsWithChildren {
  /** Takes the number as it was entered, once it is checked. Without it the form is a step of the questionnaire. */
  onDone?: (accountNumber: string) => Promise<void>;
  title?: string;
  label?: string;
  /** In place of the customer's present number. */
  defaultValue?: string;
  buttonTitle?: string;
}

/** Asks for the account into which the customer's money is paid. */
export function AccountNumberForm({
  onDone,
  title,
  label,
  defaultValue,
  buttonTitle,
  children,
}: AccountNumberFormProps) {
  const { t } = useTranslation();
  const [number, setNumber] = useState(() => formatIban(defaultValue ?? customerRecord().bankAccountNumber));
  const [isRefused, setRefused] = useState(false);
  const [isSubmitting, setSubmitting] = useState(false);

  const steps = useFlowSteps();

  const save = async () => {
    const checked = await checkedNumber(number);
    // Whoever has left meanwhile has given no account.
    if (!steps.isOpen()) return;
    if (!checked) return setRefused(true);
    setNumber(checked);
    if (onDone) return onDone(number);
    questionStore.customerMaybe = { ...customerRecord(), bankAccountNumber: checked };
    await wait(MOVE_AFTER_MS);
    openNextStep(steps.open);
  };

  const submit = async () => {
    if (isSubmitting) return;
    setSubmitting(true);
    try {
      await save();
    } finally {
      setSubmitting(false);
    }
  };

  return (
    <PaddingHorizontal>
      <Title>{title ?? t('questions.accountNumber.give-account-number-title')}</Title>
      {children}
      <UiTextInput
        label={label ?? t('questions.accountNumber.title')}
        value={number}
        maxLength={LONGEST_NUMBER}
        autoCapitalize="characters"
        editable={!isSubmitting}
        requiredNotFilled
        hideCheckCircle
        grayBackground
        forcedErrorMessage={isRefused ? t(ErrorMessages.checkBankAccountNumber) : undefined}
        onChangeText={(text) => {
          setRefused(false);
          setNumber(formatIban(text));
        }}
        onBlur={() => setRefused(false)}
        onSubmitEditing={submit}
      />
      <TextDefault type="t2" color={Colors.textSecondary} style={{ marginVertical: Spacing.S16 }}>
        {t('questions.accountNumber.account-description')}
      </TextDefault>
      <UiButton
        title={buttonTitle ?? t('button.next')}
        loading={isSubmitting}
        disabled={isSubmitting}
        onPress={submit}
      />
    </PaddingHorizontal>
  );
}
