import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { CloseToPortfolio } from '@components/screens/app/CloseButtons';
import { CalculatorScreen } from '@components/screens/calculator/CalculatorScreen';
import { FeedbackDoneScreen } from '@components/screens/feedback/FeedbackDoneScreen';
import { FeedbackScreen } from '@components/screens/feedback/FeedbackScreen';
import { BlockedConsCustomerScreen } from '@components/screens/funds/BlockedConsCustomerScreen';
import {
  FundInvestDistributionScreen,
  FundInvestDistributionWithdrawScreen,
} from '@components/screens/funds/DistributionScreens';
import { DueDateScreen } from '@components/screens/funds/DueDateScreen';
import { FundDetailScreen } from '@components/screens/funds/FundDetailScreen';
import {
  FundInvestStartMonthlyScreen,
  FundInvestStartScreen,
} from '@components/screens/funds/FundInvestStartScreens';
import { FundsIntroScreen } from '@components/screens/funds/FundsIntroScreen';
import {
  MonthlyContractPaymentScreen,
  MonthlyContractScreen,
  MonthlyContractVerificationScreen,
} from '@components/screens/funds/MonthlyContractScreens';
import { PortfolioPhotoIdScreen } from '@components/screens/identity/PortfolioPhotoIdScreen';
import { PaymentBankScreen } from '@components/screens/payments/PaymentBankScreen';
import {
  PaymentConfirmScreen,
  PaymentRecurringConfirmScreen,
} from '@components/screens/payments/PaymentConfirmScreens';
import { MonthlyPaymentDoneScreen, PaymentDoneScreen } from '@components/screens/payments/PaymentDoneScreen';
import { PaymentInformationScreen } from '@components/screens/payments/PaymentInformationScreen';
import { PaymentSelectScreen } from '@components/screens/payments/PaymentSelectScreen';
import { MonthlyPaymentSumScreen, PaymentSumScreen } from '@components/screens/payments/PaymentSumScreen';
import { AssetClassDetailScreen } from '@components/screens/portfolio/AssetClassDetailScreen';
import { PortfolioScreen } from '@components/screens/portfolio/PortfolioScreen';
import { PurchaseLotsScreen } from '@components/screens/portfolio/PurchaseLotsScreen';
import { ContractUnsuccessfullScreen } from '@components/screens/sms/ContractUnsuccessfullScreen';
import { ROUTE_CALCULATOR } from '@core/constants/AppRoutes';
import {
  ROUTE_BLOCKED_CONS_CUSTOMER,
  ROUTE_DUE_DATE,
  ROUTE_FUNDS_DETAIL,
  ROUTE_FUNDS_INTRO,
  ROUTE_FUNDS_INVEST_DISTRIBUTION,
  ROUTE_FUNDS_INVEST_DISTRIBUTION_WITHDRAW,
  ROUTE_FUNDS_INVEST_START,
  ROUTE_FUNDS_INVEST_START_MONTHLY,
  ROUTE_MONTHLY_CONTRACT,
  ROUTE_MONTHLY_CONTRACT_PAYMENT,
  ROUTE_MONTHLY_CONTRACT_VERIFICATION,
} from '@core/constants/FundRoutes';
import { ROUTE_FEEDBACK, ROUTE_FEEDBACK_DONE } from '@core/constants/HomeRoutes';
import {
  ROUTE_PORTFOLIO,
  ROUTE_PORTFOLIO_ASSET_CLASS_DETAIL,
  ROUTE_PORTFOLIO_BANK_TRANSFER_DONE,
  ROUTE_PORTFOLIO_MONTHLY_PAYMENT_DONE,
  ROUTE_PORTFOLIO_MONTHLY_PAYMENT_SUM,
  ROUTE_PORTFOLIO_PAYMENT_BANK,
  ROUTE_PORTFOLIO_PAYMENT_CONFIRM,
  ROUTE_PORTFOLIO_PAYMENT_INFORMATION,
  ROUTE_PORTFOLIO_PAYMENT_RECURRING_CONFIRM,
  ROUTE_PORTFOLIO_PAYMENT_SELECT,
  ROUTE_PORTFOLIO_PAYMENT_SUM,
  ROUTE_PORTFOLIO_PHOTO_ID,
  ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL,
  ROUTE_PURCHASE_LOTS,
} from '@core/constants/PortfolioRoutes';
import { feedbackDoneOptions } from './feedbackDoneOptions';
import { type HeaderPreset, withoutLeft } from './profileHeaders';
import type { StackRoute } from './RouteStack';

const closable: NativeStackNavigationOptions = { headerRight: () => <CloseToPortfolio /> };
const monthlyContractOptions: HeaderPreset = (t) => ({ ...closable, title: t('monthly-saving-contract') });
const DEPOSIT = 'app.calculator.additionalpurchase';
const MONTHLY_DEPOSIT = 'app.calculator.monthlyinvestment';

/** Every screen of the portfolio tab, the first one first. */
export const portfolioRoutes: readonly StackRoute[] = [
  { name: ROUTE_PORTFOLIO, screen: () => PortfolioScreen, adjustments: withoutLeft },
  { name: ROUTE_PORTFOLIO_ASSET_CLASS_DETAIL, screen: () => AssetClassDetailScreen },
  { name: ROUTE_PURCHASE_LOTS, screen: () => PurchaseLotsScreen },
  { name: ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL, screen: () => ContractUnsuccessfullScreen },

  { name: ROUTE_FUNDS_INTRO, screen: () => FundsIntroScreen, title: 'funds' },
  { name: ROUTE_FUNDS_DETAIL, screen: () => FundDetailScreen, title: 'funds' },
  { name: ROUTE_BLOCKED_CONS_CUSTOMER, screen: () => BlockedConsCustomerScreen, title: 'funds' },
  {
    name: ROUTE_FUNDS_INVEST_START,
    screen: () => FundInvestStartScreen,
    title: 'funds',
    adjustments: closable,
  },
  {
    name: ROUTE_FUNDS_INVEST_DISTRIBUTION,
    screen: () => FundInvestDistributionScreen,
    title: 'funds',
    adjustments: closable,
  },
  {
    name: ROUTE_FUNDS_INVEST_DISTRIBUTION_WITHDRAW,
    screen: () => FundInvestDistributionWithdrawScreen,
    title: 'button.withdraw',
    adjustments: closable,
  },
  {
    name: ROUTE_FUNDS_INVEST_START_MONTHLY,
    screen: () => FundInvestStartMonthlyScreen,
    preset: monthlyContractOptions,
  },
  { name: ROUTE_DUE_DATE, screen: () => DueDateScreen, preset: monthlyContractOptions },
  { name: ROUTE_MONTHLY_CONTRACT, screen: () => MonthlyContractScreen, preset: monthlyContractOptions },
  {
    name: ROUTE_MONTHLY_CONTRACT_VERIFICATION,
    screen: () => MonthlyContractVerificationScreen,
    preset: monthlyContractOptions,
  },
  {
    name: ROUTE_MONTHLY_CONTRACT_PAYMENT,
    screen: () => MonthlyContractPaymentScreen,
    preset: monthlyContractOptions,
    adjustments: withoutLeft,
  },

  { name: ROUTE_PORTFOLIO_PAYMENT_SELECT, screen: () => PaymentSelectScreen, title: DEPOSIT },
  { name: ROUTE_PORTFOLIO_PAYMENT_SUM, screen: () => PaymentSumScreen, title: DEPOSIT },
  {
    name: ROUTE_PORTFOLIO_PAYMENT_BANK,
    screen: () => PaymentBankScreen,
    title: DEPOSIT,
    adjustments: closable,
  },
  { name: ROUTE_PORTFOLIO_BANK_TRANSFER_DONE, screen: () => PaymentDoneScreen, title: DEPOSIT },
  {
    name: ROUTE_PORTFOLIO_MONTHLY_PAYMENT_SUM,
    screen: () => MonthlyPaymentSumScreen,
    title: MONTHLY_DEPOSIT,
  },
  {
    name: ROUTE_PORTFOLIO_MONTHLY_PAYMENT_DONE,
    screen: () => MonthlyPaymentDoneScreen,
    title: MONTHLY_DEPOSIT,
  },
  {
    name: ROUTE_PORTFOLIO_PAYMENT_CONFIRM,
    screen: () => PaymentConfirmScreen,
    title: 'invest.confirm-transaction',
  },
  {
    name: ROUTE_PORTFOLIO_PAYMENT_RECURRING_CONFIRM,
    screen: () => PaymentRecurringConfirmScreen,
    title: 'invest.confirm-transaction',
  },
  {
    name: ROUTE_PORTFOLIO_PAYMENT_INFORMATION,
    screen: () => PaymentInformationScreen,
    title: 'invest.bank-transaction',
  },

  { name: ROUTE_PORTFOLIO_PHOTO_ID, screen: () => PortfolioPhotoIdScreen, title: 'idUpdate.id' },
  { name: ROUTE_FEEDBACK, screen: () => FeedbackScreen },
  { name: ROUTE_FEEDBACK_DONE, screen: () => FeedbackDoneScreen, preset: feedbackDoneOptions },
  { name: ROUTE_CALCULATOR, screen: () => CalculatorScreen },
];
