/*
 * Loads the customer's saving plan and lays out the page around it: a choice of years, the balance
 * now or forecast, the goal and the latest investments. The content component holds the state of
 * the request, the chosen years and the stage of ending the plan, while the page below it holds
 * only the goal being edited. Ending a plan goes from the goal box to the question, then to the
 * delete request, and on success to the notice and a fresh load. The years live above the switch
 * to the loading indicator, so a reload doesn't reset them.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppGradient } from '@components/kit/boxes';
import { useLayout } from '@components/kit/layout';
import { ScreenWithBlur } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Spacing } from '@components/kit/tokens';
import { customerStep } from '@components/screens/app/customerStep';
import { TransactionCategoryContainer } from '@components/screens/app/TransactionCategoryContainer';
import { noSavingsPlan, type SavingsPlan } from '@core/backend/savingsPlan/savingsPlan';
import { deleteSavingsPlan } from '@core/backend/savingsPlan/savingsPlanService';
import { useReply } from '@core/loading/useReply';
import { appStore } from '@core/stores/appStore';
import { InvestmentTimeSelector, SavingsPlanTimes } from './InvestmentTimeSelector';
import { LastInvestments } from './LastInvestments';
import { isNewGoal, SavingsGoalBox } from './SavingsGoalBox';
import { StartSavingButton } from './SavingsPlanButtons';
import { SavingsPlanModals } from './SavingsPlanModals';
import { FutureTab, NowTab } from './SavingsPlanTabs';
import { useSingleRequest } from './useSingleRequest';

/**
 * A yearly fraction, so 5 %. The || that falls back to it takes it for a missing strategy and also
 * for an expected return of 0.
 */
const USUAL_RETURN = 0.05;

interface SavingsPlanPageProps {
  /** Missing until a plan has been read. */
  savingsPlan?: SavingsPlan;
  /** Ahead; 0 for today. */
  years: number;
  setYears: (years: number) => void;
  onStop: () => void;
}

/**
 * Year 0 selects the balance of today, and another number forecasts that many years with the goal
 * as monthly contribution, so the forecast follows the goal while it is edited. In a narrow window
 * the start button stands here, disabled until isNewGoal accepts the goal against the target.
 */
const SavingsPlanPage = observer(function SavingsPlanPage({
  savingsPlan,
  years,
  setYears,
  onStop,
}: SavingsPlanPageProps) {
  const { isWide } = useLayout();
  // Gives the page a target and transactions even when no plan was read. The goal box is told the
  // difference through isRead, which looks at the prop and not at this value.
  const plan = savingsPlan ?? noSavingsPlan;
  const { targetAmount, transactions } = plan;
  // The target is taken over only when the page mounts. A target that arrives later gets in
  // because the loading indicator has replaced the page in the meantime and the page mounts again.
  const [goal, setGoal] = useState(targetAmount);
  const valueNow = appStore.discreationaryPortfolioMarketValue;
  return (
    <>
      <TransactionCategoryContainer>
        {SavingsPlanTimes.map((item) => (
          <InvestmentTimeSelector
            key={item.time}
            item={item}
            investmentTime={years}
            setInvestmentTime={setYears}
          />
        ))}
      </TransactionCategoryContainer>
      <View style={[styles.boxes, isWide && styles.sideBySide]}>
        <View style={isWide && styles.twoThirds}>
          {years === 0 ? (
            <NowTab savingsPlan={plan} finalBalance={valueNow} />
          ) : (
            <FutureTab
              investmentTime={years}
              initialValue={valueNow}
              expectedReturn={appStore.getCurrentStrategy?.expectedReturn || USUAL_RETURN}
              monthlyContribution={goal}
            />
          )}
        </View>
        <View style={isWide && styles.third}>
          <SavingsGoalBox
            isRead={savingsPlan !== undefined}
            targetAmount={targetAmount}
            goal={goal}
            setGoal={setGoal}
            onStop={onStop}
          />
        </View>
      </View>
      {!isWide && (
        <StartSavingButton monthlyContribution={goal} disabled={!isNewGoal({ goal, targetAmount })} />
      )}
      <LastInvestments transactions={transactions} />
    </>
  );
});

const SavingsPlanContent = observer(function SavingsPlanContent() {
  const { customerId, savingsPlan, loading: isPortfolioLoading } = appStore;
  const { loading, error, retry } = useReply(customerId, () => appStore.fetchSavingsPlan());
  const [years, setYears] = useState(20);
  // Goes from undefined to asked, to ended and back to undefined. A failed delete leaves it at
  // asked, so the question stays open for another try.
  const [stop, setStop] = useState<'asked' | 'ended'>();
  const { send, isSending } = useSingleRequest(
    () => deleteSavingsPlan(customerId),
    () => {
      // The notice takes the place of the question while the plan is read again behind it.
      setStop('ended');
      retry();
    },
  );
  return (
    <>
      {/* They outlast the loading that follows a change. */}
      <SavingsPlanModals
        stop={stop}
        isStopping={isSending}
        onStop={send}
        onClose={() => setStop(undefined)}
      />
      {loading || isPortfolioLoading ? (
        <LoadingIndicator />
      ) : error ? (
        <ErrorWithRetry onRetry={retry} />
      ) : (
        <SavingsPlanPage
          savingsPlan={savingsPlan}
          years={years}
          setYears={setYears}
          onStop={() => setStop('asked')}
        />
      )}
    </>
  );
});

/** The monthly saving into the managed portfolio: its goal, what it could come to, and what came of it so far. */
export const SavingsPlanScreen = customerStep(() => (
  <ScreenWithBlur>
    <AppGradient style={styles.page}>
      <SavingsPlanContent />
    </AppGradient>
  </ScreenWithBlur>
));

/**
 * The balance is the first child and the goal the second, so column-reverse draws the goal on top,
 * and the row of a wide window shares the width 2 to 1.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    paddingTop: Spacing.S24,
    paddingBottom: Spacing.S40,
    paddingHorizontal: Spacing.PADDING,
  },
  // On a phone the goal comes first.
  boxes: { flexDirection: 'column-reverse', gap: Spacing.S24 },
  // The first tab goes over into its box.
  sideBySide: { flexDirection: 'row', marginTop: -Spacing.S24 },
  twoThirds: { flex: 2 },
  third: { flex: 1 },
});
