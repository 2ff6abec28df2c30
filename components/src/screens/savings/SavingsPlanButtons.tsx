/*
 * Offers the two buttons that start or stop monthly saving. Both check the customer's rights in
 * the app store and draw nothing without them; as observers they appear or vanish when those
 * rights change.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { UiButton } from '@components/kit/buttons';
import { Spacing } from '@components/kit/tokens';
import { ROUTE_PORTFOLIO_PAYMENT_MONTHLY } from '@core/constants/PortfolioRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';

/** Only customers with a digital managed portfolio of their own can change the plan. */
const mayChangePlan = () => appStore.isDigiDiscretionary && appStore.isBaseCustomerActive;

interface StartSavingButtonProps {
  monthlyContribution: number;
  disabled: boolean;
}

export const StartSavingButton = observer(function StartSavingButton({
  monthlyContribution,
  disabled,
}: StartSavingButtonProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // Comes after the hooks, which React needs to run in the same order at every render.
  if (!mayChangePlan()) return null;
  // The amount is stored before navigating, so that it is in place when the payment screen opens.
  const start = () => {
    appStore.newInvestment = monthlyContribution;
    navigate(ROUTE_PORTFOLIO_PAYMENT_MONTHLY);
  };
  return (
    <UiButton
      type={disabled ? 'disabled' : 'primary'}
      title={t('savingsPlan.set-goal-start-saving')}
      onPress={start}
      containerStyle={{ marginTop: Spacing.S24 }}
    />
  );
});

/**
 * Stops nothing itself: the caller decides what a press does.
 */
export const StopSavingButton = observer(function StopSavingButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  if (!mayChangePlan()) return null;
  return (
    <UiButton
      type="secondary"
      title={t('savingsPlan.stop-monthly-saving')}
      onPress={onPress}
      containerStyle={{ marginTop: Spacing.S24 }}
    />
  );
});
