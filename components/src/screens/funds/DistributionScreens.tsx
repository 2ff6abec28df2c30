/*
 * Previews the portfolio as it would be after a purchase or a sale, and sends the customer on to
 * the next step. The two exported screens differ only in the action they pass to
 * DistributionPreview, which asks for the proposition, draws it through Distribution and leaves
 * the Continue button to continueOrder. The order itself is read from appStore, so the fund and
 * the amount must be there before a screen opens. Alongside, a hook refreshes the customer's block
 * and leaves the flow if there is one.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { ButtonAbsolute } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { Screen, ScreenWithBlur } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { PaymentStepsFund } from '@components/kit/steps';
import { Paragraph, TextBold, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { customerStep } from '@components/screens/app/customerStep';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { openPaymentBank } from '@components/screens/payments/openPaymentBank';
import type { FundProposition } from '@core/backend/funds/fundProposition';
import { fundProposition } from '@core/backend/funds/fundService';
import { Colors } from '@core/constants/Colors';
import { ROUTE_BLOCKED_CONS_CUSTOMER } from '@core/constants/FundRoutes';
import {
  ROUTE_PORTFOLIO_PAYMENT_BANK,
  ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_VERIFICATION,
} from '@core/constants/PortfolioRoutes';
import { responseOf } from '@core/http/serviceResult';
import { useReply } from '@core/loading/useReply';
import { paymentStartRoute } from '@core/navigation/flowStart';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { AssetClassSecuritiesDistribution } from './AssetClassSecuritiesDistribution';
import { riskChangeText } from './riskChangeText';

/**
 * Decides which amount of appStore counts, which text the title gets and where Continue leads. It
 * is also what fundProposition is asked with.
 */
type Action = 'Buy' | 'Sell';

interface DistributionProps {
  action: Action;
  proposition: FundProposition;
}

const Distribution = observer(function Distribution({ action, proposition }: DistributionProps) {
  const { t } = useTranslation();
  const { fundId } = appStore;
  const { actualVolatility, simulatedVolatility, portfolio } = proposition;
  const { assetClasses } = portfolio;
  // With no asset class left only the title is drawn. The added text brings its own leading space,
  // so the title has no double space when the portfolio is not empty.
  const isEmpty = assetClasses.length === 0;
  // The class that holds the ordered fund is the one to open. fundId is tested first because an
  // undefined fundId would otherwise equal the ticker of a security that has none. If no class
  // holds the fund, the id 'A' is used instead.
  const openClass = assetClasses.find(({ items }) => items.some(({ ticker }) => fundId && ticker === fundId));
  return (
    <>
      <Title>
        {t('invest.portfolio-after-one-time', {
          empty: isEmpty ? ` ${t('invest.is-empty')}` : '',
          action: action === 'Sell' ? t('invest.withdraw-action') : t('invest.investment-action'),
        })}
      </Title>
      {!isEmpty && (
        <BoxWithPadding title={t('portfolio.distribution')} titleStyle={styles.gap} style={styles.gap}>
          <AssetClassSecuritiesDistribution
            assetClasses={assetClasses}
            openClassId={openClass?.id ?? 'A'}
            selectedSecurityId={fundId}
          />
          <View style={styles.line} />
          <TextBold style={{ marginBottom: Spacing.S16 }}>{t('app.calculator.risklevel')}</TextBold>
          <Paragraph>{riskChangeText(actualVolatility, simulatedVolatility, action === 'Sell', t)}</Paragraph>
        </BoxWithPadding>
      )}
    </>
  );
});

/**
 * A sale goes straight to its verification. A purchase first has to be marked in appStore as a
 * one-time order of a fund, and only then is the next route asked for, as paymentStartRoute is
 * given no arguments.
 */
function continueOrder(action: Action, navigation: StackScreenProps['navigation']) {
  if (action === 'Sell') {
    return NavigationService.navigate(ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_VERIFICATION);
  }
  Object.assign(appStore, { investmentMode: 'fund', paymentType: 'onetime' });
  const next = paymentStartRoute();
  // The bank step is opened with the navigation object of the screen; other routes are reached by
  // name through NavigationService.
  if (next === ROUTE_PORTFOLIO_PAYMENT_BANK) openPaymentBank(navigation);
  else NavigationService.navigate(next);
}

/** Whoever may place no orders is told so, and does not come back to this one. */
function useBlockedCustomerNotice() {
  // Read during render, so the component that calls this hook must be an observer; otherwise a
  // changed flag would not redraw it and the effect below would not run.
  const { isCustomerBlocked } = appStore;
  const isFocused = useIsFocused();
  // Asks once per mount. The answer comes back through isCustomerBlocked, and void keeps the
  // effect from returning something React would take for a cleanup.
  useEffect(() => void appStore.updateIsBlocked(), []);
  // Both conditions are needed: a screen that is still mounted under another one must not
  // navigate. When it gets the focus back, the effect runs again and leaves then.
  useEffect(() => {
    if (isCustomerBlocked && isFocused) NavigationService.leaveFlowFor(ROUTE_BLOCKED_CONS_CUSTOMER);
  }, [isCustomerBlocked, isFocused]);
}

/** The portfolio as an order would make it. Without the preview the order can go on all the same. */
const DistributionPreview = observer(function DistributionPreview({
  action,
  navigation,
}: Pick<StackScreenProps, 'navigation'> & { action: Action }) {
  const { t } = useTranslation();
  useBlockedCustomerNotice();
  const { customerId, fundId, newInvestment, newWithdrawal } = appStore;
  // Names the order in one string: customer 12, fund F and amount 500 give "12 F 500". As the key
  // of Distribution it remounts the preview when a part changes, so the class to open is chosen
  // anew. The action can stay out, since it is fixed for each screen.
  const order = [customerId, fundId, action === 'Sell' ? newWithdrawal : newInvestment].join(' ');
  // A reply is shown before an error is considered, and the indicator stands in when there is
  // neither. Continue depends on loading alone, so it is there after a failure too.
  const preview = useReply(order, async () => responseOf(await fundProposition(action)));
  return (
    <Screen>
      <ScreenWithBlur fixedTop={<PaymentStepsFund currentStep={1} />}>
        <PaddingHorizontal style={styles.content}>
          {preview.reply ? (
            <Distribution key={order} action={action} proposition={preview.reply} />
          ) : preview.error ? (
            <ErrorWithRetry onRetry={preview.retry} />
          ) : (
            <LoadingIndicator />
          )}
        </PaddingHorizontal>
      </ScreenWithBlur>
      {!preview.loading && (
        <ButtonAbsolute title={t('button.continue')} onPress={() => continueOrder(action, navigation)} />
      )}
    </Screen>
  );
});

export const FundInvestDistributionScreen = customerStep(({ navigation }) => (
  <DistributionPreview action="Buy" navigation={navigation} />
));
export const FundInvestDistributionWithdrawScreen = customerStep(({ navigation }) => (
  <DistributionPreview action="Sell" navigation={navigation} />
));

/**
 * The bottom padding keeps the end of the content clear of the button, which is drawn outside the
 * blurred screen.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 96 },
  gap: { marginBottom: Spacing.S24 },
  line: { height: 1, marginBottom: Spacing.S24, backgroundColor: Colors.border },
});
