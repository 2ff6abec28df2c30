/*
 * Lets the customer choose between a single and a monthly investment and opens the matching page.
 * The investment mode picks one of two route tables, and the button picks the entry in it. The
 * screen starts nothing itself and stores no choice, so the page that opens is the only result.
 */
import { useTranslation } from 'react-i18next';
import { InfoContainer } from '@components/kit/borderContainers';
import { UiButton } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { PaymentSteps } from '@components/kit/steps';
import { Paragraph, ParagraphBoldFirst, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { customerStep } from '@components/screens/app/customerStep';
import { ROUTE_FUNDS_INVEST_START, ROUTE_FUNDS_INVEST_START_MONTHLY } from '@core/constants/FundRoutes';
import {
  ROUTE_PORTFOLIO_MONTHLY_PAYMENT_SUM,
  ROUTE_PORTFOLIO_PAYMENT_SUM,
} from '@core/constants/PortfolioRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';

/**
 * Holds the heading and the question without buttons or routes, so it can be shown apart from this
 * screen.
 */
export function PaymentSelectContent() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('app.lastupdates.additional-purchase')}</Title>
      <Paragraph>{t('invest.one-time-or-monthly')}</Paragraph>
    </>
  );
}

/**
 * Has the same keys as `fundOrderRoutes`, so the buttons need not know which table is in use. A
 * new way to invest needs an entry in both.
 */
const depositRoutes = {
  once: ROUTE_PORTFOLIO_PAYMENT_SUM,
  monthly: ROUTE_PORTFOLIO_MONTHLY_PAYMENT_SUM,
} as const;
const fundOrderRoutes = {
  once: ROUTE_FUNDS_INVEST_START,
  monthly: ROUTE_FUNDS_INVEST_START_MONTHLY,
} as const;

/** The first step of a deposit: once, or every month. */
export const PaymentSelectScreen = customerStep(function PaymentSelect() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // Read at each render and not kept in state, unlike in the later bank step. In 'fund' mode the
  // monthly button opens `ROUTE_FUNDS_INVEST_START_MONTHLY`; any other mode counts as a deposit
  // and opens `ROUTE_PORTFOLIO_MONTHLY_PAYMENT_SUM`.
  const routes = appStore.investmentMode === 'fund' ? fundOrderRoutes : depositRoutes;
  return (
    <ScreenWithBlur>
      <PaymentSteps currentStep={0} />
      <PaddingHorizontal style={{ paddingBottom: Spacing.S40 }}>
        <PaymentSelectContent />
        <UiButton
          title={t('app.calculator.oneoffinvestment')}
          onPress={() => navigate(routes.once)}
          containerStyle={{ marginBottom: Spacing.S16 }}
        />
        <UiButton
          type="secondary"
          title={t('app.calculator.monthlyinvestment')}
          onPress={() => navigate(routes.monthly)}
          containerStyle={{ marginBottom: Spacing.S16 }}
        />
        <InfoContainer>
          <ParagraphBoldFirst>{t('invest.monthly-invest-desc')}</ParagraphBoldFirst>
        </InfoContainer>
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
});
