/*
 * Lets a customer give a new bank account number, which is then confirmed by logging in at the
 * bank. The form hands the number to identify, which asks the customer service for an address and
 * passes both on to openAccountNumberTupas. Leaving the screen ends the bank visit. The screen
 * that reports success is separate and takes nothing from the form.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScreenWithBlur } from '@components/kit/screens';
import { DoneScreen, SuccessMessage } from '@components/kit/statusViews';
import { Paragraph } from '@components/kit/text';
import { AccountNumberForm } from '@components/screens/app/AccountNumberForm';
import { customerStep } from '@components/screens/app/customerStep';
import { customers } from '@core/backend/customer/customerService';
import { endBankVisit } from '@core/bank/bankVisit';
import { formatIban } from '@core/helpers/formatTexts';
import { appStore } from '@core/stores/appStore';
import { CurrentValue } from './CurrentValue';
import { valueOrUnknown } from './knownTexts';
import { openAccountNumberTupas } from './openTupas';

/**
 * The address must arrive before anything opens. If the request fails, openAccountNumberTupas is
 * not called and the rejection goes back to the caller, here the form's onDone.
 */
const identify = async (accountNumber: string) =>
  openAccountNumberTupas(await customers.getTupasUrlChangeAccountNumber(accountNumber), accountNumber);

export const ChangeAccountNumberScreen = customerStep(function ChangeAccountNumber() {
  const { t } = useTranslation();
  // The phone may not tell that the bank's page was closed.
  useEffect(() => () => void endBankVisit('account'), []);
  return (
    <ScreenWithBlur>
      <AccountNumberForm
        title={t('profile.contractSection.update-bankno')}
        label={t('profile.new-account-number')}
        defaultValue=""
        buttonTitle={t('profile.proceed-to-login')}
        onDone={identify}
      >
        <Paragraph>{t('profile.account-number-change-info')}</Paragraph>
        <CurrentAccountNumber />
      </AccountNumberForm>
    </ScreenWithBlur>
  );
});

/**
 * It is an observer of its own, so a changed number in the store redraws this text.
 */
const CurrentAccountNumber = observer(function CurrentAccountNumber() {
  const { t } = useTranslation();
  // The formatted number, not the stored one, goes to valueOrUnknown, which decides what is shown.
  const number = formatIban(appStore.activeCustomer.bankAccountNumber);
  return <CurrentValue label={`${t('profile.current-account-number')}:`} value={valueOrUnknown(number, t)} />;
});

/**
 * Reads neither the store nor any route parameter, so it shows the same text however it is
 * reached.
 */
export function ChangeAccountNumberDoneScreen() {
  const { t } = useTranslation();
  return (
    <DoneScreen>
      <SuccessMessage title={t('profile.account-number-updated')} />
    </DoneScreen>
  );
}
