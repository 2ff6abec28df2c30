/*
 * Describes each screen of the portfolio tab, from the portfolio itself through funds, monthly
 * contracts, payments and withdrawals to feedback, as data for the shared route stack. The stack
 * merges every entry's header in the order preset, title, adjustments, so a later part wins over
 * an earlier one. The constants at the top hold the header pieces and title keys that several
 * entries share. Order matters for the first entry only: the stack names no initial route and so
 * opens with it.
 */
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
import { PaymentBankTransferScreen } from '@components/screens/payments/PaymentBankTransferScreen';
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
import { PaymentMonthlyScreen } from '@components/screens/savings/PaymentMonthlyScreen';
import { SavingsPlanScreen } from '@components/screens/savings/SavingsPlanScreen';
import { ContractUnsuccessfullScreen } from '@components/screens/sms/ContractUnsuccessfullScreen';
import { ExistingOrderScreen } from '@components/screens/withdrawals/ExistingOrderScreen';
import { PaymentWithdrawalDoneScreen } from '@components/screens/withdrawals/PaymentWithdrawalDoneScreen';
import { PaymentWithdrawalScreen } from '@components/screens/withdrawals/PaymentWithdrawalScreen';
import { PaymentWithdrawalVerificationScreen } from '@components/screens/withdrawals/PaymentWithdrawalVerificationScreen';
import {
  SelectContractInvestScreen,
  SelectContractWithdrawScreen,
} from '@components/screens/withdrawals/SelectContractScreens';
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
  ROUTE_PORTFOLIO_BANK_TRANSFER,
  ROUTE_PORTFOLIO_BANK_TRANSFER_DONE,
  ROUTE_PORTFOLIO_EXISTING_ORDER,
  ROUTE_PORTFOLIO_INVEST_SELECT_CONTRACT,
  ROUTE_PORTFOLIO_MONTHLY_PAYMENT_DONE,
  ROUTE_PORTFOLIO_MONTHLY_PAYMENT_SUM,
  ROUTE_PORTFOLIO_PAYMENT_BANK,
  ROUTE_PORTFOLIO_PAYMENT_CONFIRM,
  ROUTE_PORTFOLIO_PAYMENT_INFORMATION,
  ROUTE_PORTFOLIO_PAYMENT_MONTHLY,
  ROUTE_PORTFOLIO_PAYMENT_RECURRING_CONFIRM,
  ROUTE_PORTFOLIO_PAYMENT_SELECT,
  ROUTE_PORTFOLIO_PAYMENT_SUM,
  ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL,
  ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_DONE,
  ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_VERIFICATION,
  ROUTE_PORTFOLIO_PHOTO_ID,
  ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL,
  ROUTE_PORTFOLIO_WITHDRAW_SELECT_CONTRACT,
  ROUTE_PURCHASE_LOTS,
  ROUTE_SAVINGS_PLAN,
} from '@core/constants/PortfolioRoutes';
import { feedbackDoneOptions } from './feedbackDoneOptions';
import { type HeaderPreset, withoutLeft, withoutSwipe } from './profileHeaders';
import type { StackRoute } from './RouteStack';

/**
 * Puts the button that closes to the portfolio on the right and leaves the other header options
 * alone. As a plain object it can be spread into other option sets.
 */
const closable: NativeStackNavigationOptions = { headerRight: () => <CloseToPortfolio /> };
/**
 * Spread order counts: if two of the parts set the same option, the one further right wins. The
 * last two withdrawal routes use it, where the close button is meant to be the way out.
 */
const onlyClosable: NativeStackNavigationOptions = { ...closable, ...withoutLeft, ...withoutSwipe };
/**
 * A function, since the title has to be translated at render time. It joins title and close
 * button, so the five routes that use it set no title of their own; one set there would replace
 * this one.
 */
const monthlyContractOptions: HeaderPreset = (t) => ({ ...closable, title: t('monthly-saving-contract') });
/**
 * This and the two keys below are translation keys, not display text. As constants they keep their
 * literal type, which lets the compiler check them against TextKey. Changing this one retitles all
 * five routes that use it.
 */
const DEPOSIT = 'app.calculator.additionalpurchase';
/**
 * Shared by the three monthly payment routes and the savings plan. The monthly contract routes
 * take their title from monthlyContractOptions instead.
 */
const MONTHLY_DEPOSIT = 'app.calculator.monthlyinvestment';
/**
 * Titles the contract choice, the verification and the done screen of a withdrawal. The form
 * itself uses 'button.withdraw', so a change here does not reach it.
 */
const WITHDRAWAL = 'app.lastupdates.withdraw';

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
    // From here on the funds routes carry the close button; the intro, detail and blocked customer
    // entries above have only the title.
    screen: () => FundInvestStartScreen,
    title: 'funds',
    adjustments: closable,
  },
  {
    name: ROUTE_FUNDS_INVEST_DISTRIBUTION,
    // Shares its module with the withdrawing variant below. The two are separate routes, so each
    // has its own title and its own place in the stack.
    screen: () => FundInvestDistributionScreen,
    title: 'funds',
    adjustments: closable,
  },
  {
    name: ROUTE_FUNDS_INVEST_DISTRIBUTION_WITHDRAW,
    // Differs from the investing variant in its title key, the same one that the withdrawal form
    // uses.
    screen: () => FundInvestDistributionWithdrawScreen,
    title: 'button.withdraw',
    adjustments: closable,
  },
  {
    name: ROUTE_FUNDS_INVEST_START_MONTHLY,
    // Needs the preset alone: it already yields both the close button and the translated title.
    screen: () => FundInvestStartMonthlyScreen,
    preset: monthlyContractOptions,
  },
  { name: ROUTE_DUE_DATE, screen: () => DueDateScreen, preset: monthlyContractOptions },
  { name: ROUTE_MONTHLY_CONTRACT, screen: () => MonthlyContractScreen, preset: monthlyContractOptions },
  {
    name: ROUTE_MONTHLY_CONTRACT_VERIFICATION,
    // Unlike the withdrawal verification further down, it adds no adjustments, so everything the
    // preset does not set stays at the stack's defaults.
    screen: () => MonthlyContractVerificationScreen,
    preset: monthlyContractOptions,
  },
  {
    name: ROUTE_MONTHLY_CONTRACT_PAYMENT,
    // Merged in two steps: the preset gives headerRight and title, then withoutLeft is laid over
    // them. With no title in the entry, the preset's title stays.
    screen: () => MonthlyContractPaymentScreen,
    preset: monthlyContractOptions,
    adjustments: withoutLeft,
  },

  { name: ROUTE_PORTFOLIO_PAYMENT_SELECT, screen: () => PaymentSelectScreen, title: DEPOSIT },
  { name: ROUTE_PORTFOLIO_PAYMENT_SUM, screen: () => PaymentSumScreen, title: DEPOSIT },
  {
    name: ROUTE_PORTFOLIO_PAYMENT_BANK,
    // The close button starts at this step of the deposit; choosing the payment and entering the
    // sum have a title only.
    screen: () => PaymentBankScreen,
    title: DEPOSIT,
    adjustments: closable,
  },
  {
    name: ROUTE_PORTFOLIO_BANK_TRANSFER,
    // Has the close button, while the done route after it has none in its entry.
    screen: () => PaymentBankTransferScreen,
    title: DEPOSIT,
    adjustments: closable,
  },
  { name: ROUTE_PORTFOLIO_BANK_TRANSFER_DONE, screen: () => PaymentDoneScreen, title: DEPOSIT },
  {
    name: ROUTE_PORTFOLIO_MONTHLY_PAYMENT_SUM,
    // A route of its own next to the one-off sum, though both screens come from one module: the
    // name decides which of them opens and which title it gets.
    screen: () => MonthlyPaymentSumScreen,
    title: MONTHLY_DEPOSIT,
  },
  {
    name: ROUTE_PORTFOLIO_MONTHLY_PAYMENT_DONE,
    // Sets only a title, so the rest of the header comes from the defaults of the stack.
    screen: () => MonthlyPaymentDoneScreen,
    title: MONTHLY_DEPOSIT,
  },
  { name: ROUTE_PORTFOLIO_PAYMENT_MONTHLY, screen: () => PaymentMonthlyScreen, title: MONTHLY_DEPOSIT },
  {
    name: ROUTE_SAVINGS_PLAN,
    // Combines the pieces by hand rather than taking onlyClosable, because withoutSwipe is not
    // part of this header.
    screen: () => SavingsPlanScreen,
    title: MONTHLY_DEPOSIT,
    adjustments: { ...closable, ...withoutLeft },
  },
  {
    name: ROUTE_PORTFOLIO_PAYMENT_CONFIRM,
    // The one-off and the recurring confirmation share a title key, so a customer sees the same
    // heading on both; only the route names tell them apart.
    screen: () => PaymentConfirmScreen,
    title: 'invest.confirm-transaction',
  },
  {
    name: ROUTE_PORTFOLIO_PAYMENT_RECURRING_CONFIRM,
    // Must keep a name different from the one-off confirmation, since the stack uses the name as
    // key and as address.
    screen: () => PaymentRecurringConfirmScreen,
    title: 'invest.confirm-transaction',
  },
  {
    name: ROUTE_PORTFOLIO_PAYMENT_INFORMATION,
    // Has its own title key instead of DEPOSIT, so a change to that constant leaves this heading
    // as it is.
    screen: () => PaymentInformationScreen,
    title: 'invest.bank-transaction',
  },

  {
    name: ROUTE_PORTFOLIO_INVEST_SELECT_CONTRACT,
    // The title key is not the DEPOSIT constant, although both concern an additional purchase.
    // Change both if the wording is to stay in step.
    screen: () => SelectContractInvestScreen,
    title: 'app.lastupdates.additional-purchase',
  },
  {
    name: ROUTE_PORTFOLIO_WITHDRAW_SELECT_CONTRACT,
    // Comes from the same module as the investing choice above, but takes the title of the
    // withdrawal steps.
    screen: () => SelectContractWithdrawScreen,
    title: WITHDRAWAL,
  },
  { name: ROUTE_PORTFOLIO_EXISTING_ORDER, screen: () => ExistingOrderScreen },
  {
    name: ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL,
    // Adds only the close button. The left side of the header and the swipe are left as the
    // stack's defaults have them, in contrast to the two routes that follow.
    screen: () => PaymentWithdrawalScreen,
    title: 'button.withdraw',
    adjustments: closable,
  },
  {
    name: ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_VERIFICATION,
    // From this step on the header changes to onlyClosable, which lays withoutLeft and
    // withoutSwipe over the close button.
    screen: () => PaymentWithdrawalVerificationScreen,
    title: WITHDRAWAL,
    adjustments: onlyClosable,
  },
  {
    name: ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_DONE,
    // The same header as the verification. The merge runs title first, then onlyClosable, which
    // therefore wins on any option that both set.
    screen: () => PaymentWithdrawalDoneScreen,
    title: WITHDRAWAL,
    adjustments: onlyClosable,
  },

  { name: ROUTE_PORTFOLIO_PHOTO_ID, screen: () => PortfolioPhotoIdScreen, title: 'idUpdate.id' },
  { name: ROUTE_FEEDBACK, screen: () => FeedbackScreen },
  { name: ROUTE_FEEDBACK_DONE, screen: () => FeedbackDoneScreen, preset: feedbackDoneOptions },
  { name: ROUTE_CALCULATOR, screen: () => CalculatorScreen },
];
