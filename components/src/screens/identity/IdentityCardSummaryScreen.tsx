/*
 * Shows the thanks after an identity document was renewed, with one button that leads on. The
 * investment mode in appStore decides both the words on that button and, at the press, where it
 * goes. The screen is an observer, so the words follow a change of the mode, while the route is
 * worked out only when the button is pressed.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { SuccessMessage } from '@components/kit/statusViews';
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import { getWithdrawalRoute, paymentStartRoute } from '@core/navigation/flowStart';
import { NavigationService } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';

/** Back to the flow that asked for the document, if one did. */
export function identityCardSummaryNextScreen(): PlainRoute {
  const { investmentMode } = appStore;
  if (investmentMode === 'fund' || investmentMode === 'digi') return paymentStartRoute();
  // Both kinds of withdrawal share one route. A mode that matches none of the four names,
  // 'default' among them, ends at the profile.
  const isWithdrawal = investmentMode === 'withdraw' || investmentMode === 'withdrawfund';
  return isWithdrawal ? getWithdrawalRoute() : ROUTE_PROFILE;
}

/** Thanks for the new identity document. */
export const IdentityCardSummaryScreen = observer(function IdentityCardSummaryScreen() {
  const { t } = useTranslation();
  const isAsked = appStore.investmentMode !== 'default';
  return (
    <>
      <QuestionContainer withNextButton>
        <SuccessMessage title={t('basicInfoUpdate.thanks-title')} />
      </QuestionContainer>
      <ButtonAbsolute
        title={isAsked ? t('button.continue') : t('button.close')}
        onPress={() => NavigationService.navigate(identityCardSummaryNextScreen())}
      />
    </>
  );
});
