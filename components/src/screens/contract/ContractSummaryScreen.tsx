/*
 * Thanks the customer for the update and, on closing, sends them to where they came from. The
 * store's investmentMode decides both the target and the label of the button, so the two functions
 * for these have to be changed together.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { Paragraph } from '@components/kit/text';
import { SuccessMessage } from '@components/kit/statusViews';
import { ROUTE_APP } from '@core/constants/AppRoutes';
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import { getWithdrawalRoute } from '@core/navigation/flowStart';
import { NavigationService } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';

/** Back to the flow that asked for the update, if one did. */
export function contractSummaryNextScreen(): PlainRoute {
  const { investmentMode, contractNextScreen } = appStore;
  // A funding flow returns to the screen it noted, or to the profile if it noted none or an empty
  // one.
  if (investmentMode === 'fund') return contractNextScreen || ROUTE_PROFILE;
  const isWithdrawal = investmentMode === 'withdraw' || investmentMode === 'withdrawfund';
  // Both withdrawal modes resume the withdrawal, and any remaining mode ends at the app's main
  // route.
  return isWithdrawal ? getWithdrawalRoute() : ROUTE_APP;
}

export const contractSummaryButtonTitle = () =>
  appStore.investmentMode === 'fund' ? 'button.continue' : 'button.close';

/** Thanks for the update of the contract and ends it. */
export const ContractSummaryScreen = observer(function ContractSummaryScreen() {
  const { t } = useTranslation();
  const close = () => {
    // Worked out before the first navigation, so nothing that leaving this screen sets off can
    // alter the target.
    const next = contractSummaryNextScreen();
    // Takes the screens of the update off the stack.
    NavigationService.navigate(ROUTE_PROFILE);
    // If the target is the profile itself, this second call names the route just opened.
    NavigationService.navigate(next);
  };
  return (
    <>
      <QuestionContainer withNextButton>
        <ContractSummaryContent />
      </QuestionContainer>
      <ButtonAbsolute title={t(contractSummaryButtonTitle())} onPress={close} />
    </>
  );
});

function ContractSummaryContent() {
  const { t } = useTranslation();
  return (
    <SuccessMessage title={t('basicInfoUpdate.thanks-title')}>
      {appStore.isDigiDiscretionary && <Paragraph>{t('basicInfoUpdate.after-update')}</Paragraph>}
    </SuccessMessage>
  );
}
