/*
 * Asks a newcomer to identify at the bank and sorts what comes back. A success only sets
 * questionStore.tupasDone; the modal's visibility does not depend on that flag, so taking it away
 * is up to whoever renders it. Somebody who is known already is sent to a screen of their own, and
 * whatever else comes back, or a visit that cannot start, changes the text to say that
 * identification was interrupted. The same button then tries again.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ListItem } from '@components/kit/lists';
import { YesNoModal } from '@components/kit/modals';
import { Spacing } from '@components/kit/tokens';
import { getTupasUrl } from '@core/backend/customer/bankIdentification';
import { type BankReturn, endBankVisit, visitBank } from '@core/bank/bankVisit';
import { isProd } from '@core/config/buildFlags';
import { getConfig } from '@core/config/config';
import { configStore } from '@core/config/configStore';
import {
  ROUTE_QUESTION_EXISTING_AUTHORIZATION,
  ROUTE_QUESTION_EXISTING_CUSTOMER,
} from '@core/constants/QuestionRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { questionStore } from '@core/stores/questionStore';

/**
 * A new customer is as good a result as a plain success; other results go on to stopFor.
 */
const isIdentified = ({ result }: BankReturn) => result === 'success' || result === 'newCustomer';

/** For somebody whom the service knows already. */
function stopFor({ token, context }: BankReturn) {
  // The token is looked at first, so it wins over the context. Without a token and with another
  // context there is no stop, and the visit counts as interrupted.
  if (token) return ROUTE_QUESTION_EXISTING_CUSTOMER;
  return context === 'existingAuthorizations' ? ROUTE_QUESTION_EXISTING_AUTHORIZATION : undefined;
}

/**
 * Covers its screen until the bank has identified the person. It stays up behind the bank's pages: not every phone tells
 * that they have been closed.
 */
export function TupasModal() {
  const { t } = useTranslation();
  // Hides the modal while another screen lies on top, such as the one for an existing customer,
  // and brings it back on return.
  const isFocused = useIsFocused();
  const [isInterrupted, setInterrupted] = useState(false);
  // Ends the visit only when the modal is unmounted, not when it merely loses focus.
  useEffect(() => () => void endBankVisit('registration'), []);

  const onReturn = (values?: BankReturn) => {
    // Whoever has closed the bank's page is asked as at first.
    if (!values) return setInterrupted(false);
    if (isIdentified(values)) return void (questionStore.tupasDone = true);
    const stop = stopFor(values);
    // A known person has not been interrupted, so the message is cleared before the other screen
    // opens. Coming back then shows the first request again.
    setInterrupted(!stop);
    if (stop) NavigationService.navigate(stop);
  };

  const onTupas = async () => {
    try {
      await visitBank('registration', await getTupasUrl(), onReturn);
    } catch {
      // Reached when the address cannot be fetched as well as when the visit itself fails, since
      // both are awaited in the same try.
      setInterrupted(true);
    }
  };

  const request = `${t('questions.investmentProposal.thanks')}\n\n${t('app.identification')}`;
  return (
    <YesNoModal
      isVisible={isFocused}
      title={t('questions.investmentProposal.title')}
      content={isInterrupted ? t('validation.identification-interrupted') : request}
      yesText={t('button.next')}
      onYes={() => void onTupas()}
      noText={t('button.back')}
      onNo={NavigationService.goBack}
    >
      {!isProd && getConfig().environment !== 'production' && <ActualResultSwitch />}
    </YesNoModal>
  );
}

/** Lets testers choose whether the bank's real answer counts. */
const ActualResultSwitch = observer(function ActualResultSwitch() {
  const { t } = useTranslation();
  return (
    <ListItem
      title={t('questions.investmentProposal.use-actual-tupas')}
      containerStyle={{ marginTop: Spacing.S16 }}
      switchProps={{
        value: configStore.useActualTupasResult,
        onValueChange: (value) => {
          configStore.useActualTupasResult = value;
        },
      }}
    />
  );
});
