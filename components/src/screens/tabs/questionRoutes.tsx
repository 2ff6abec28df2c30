import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { phaseHeaderOptions } from '@components/kit/phaseIndicator';
import { CloseButton, CloseToWelcomeButton } from '@components/screens/app/CloseButtons';
import { AccountNumberScreen } from '@components/screens/contract/AccountNumberScreen';
import { OnboardingCustomerFormScreen } from '@components/screens/contract/CustomerFormScreen';
import { CameraScreen } from '@components/screens/identity/CameraScreen';
import { IdentityValidityScreen } from '@components/screens/identity/IdentityValidityScreen';
import { PhotoIdScreen } from '@components/screens/identity/PhotoIdScreen';
import { AmountScreen } from '@components/screens/onboarding/AmountScreen';
import { CreatingCustomerScreen } from '@components/screens/onboarding/CreatingCustomerScreen';
import {
  ExistingAuthorizationScreen,
  ExistingCustomerScreen,
} from '@components/screens/onboarding/existingPersonScreens';
import {
  OnboardingBankScreen,
  OnboardingPaymentSumScreen,
  OnboardingTransactionScreen,
} from '@components/screens/onboarding/firstPaymentScreens';
import { OnboardingContractsScreen } from '@components/screens/onboarding/OnboardingContractsScreen';
import { OnboardingVerificationScreen } from '@components/screens/onboarding/OnboardingVerificationScreen';
import { QuestionAgeScreen } from '@components/screens/onboarding/QuestionAgeScreen';
import { QuestionIntroScreen } from '@components/screens/onboarding/QuestionIntroScreen';
import { QuestionStartScreen } from '@components/screens/onboarding/QuestionStartScreen';
import { RegisterScreen } from '@components/screens/onboarding/RegisterScreen';
import { FirstProposalScreen } from '@components/screens/proposal/FirstProposalScreen';
import { InvestmentProposalScreen } from '@components/screens/proposal/InvestmentProposalScreen';
import { OnboardingComparisonScreen } from '@components/screens/proposal/OnboardingComparisonScreen';
import { QuestionPortfolioTypeScreen } from '@components/screens/proposal/QuestionPortfolioTypeScreen';
import { DailyImportanceInfo } from '@components/screens/questions/DailyImportanceInfo';
import { EsgSuitabilityWarningScreen } from '@components/screens/questions/EsgSuitabilityWarningScreen';
import { FurtherClarificationScreen } from '@components/screens/questions/FurtherClarificationScreen';
import { QuestionCapitalIncomeScreen } from '@components/screens/questions/QuestionCapitalIncomeScreen';
import { QuestionCashPurposeScreen } from '@components/screens/questions/QuestionCashPurposeScreen';
import { QuestionFinanceScreen } from '@components/screens/questions/QuestionFinanceScreen';
import { QuestionForeignMoneyTransferScreen } from '@components/screens/questions/QuestionForeignMoneyTransferScreen';
import { QuestionScreen } from '@components/screens/questions/QuestionScreen';
import { RegulatoryQuestionsScreen } from '@components/screens/questions/RegulatoryQuestionsScreen';
import { SelectCountryScreen } from '@components/screens/questions/SelectCountryScreen';
import { ContractUnsuccessfullScreen } from '@components/screens/sms/ContractUnsuccessfullScreen';
import {
  ROUTE_ONBOARDING_ACCOUNT_NUMBER,
  ROUTE_ONBOARDING_CAMERA,
  ROUTE_ONBOARDING_CONTRACTS,
  ROUTE_ONBOARDING_CONTRACTS_VERIFICATION,
  ROUTE_ONBOARDING_CREATING_CUSTOMER,
  ROUTE_ONBOARDING_CUSTOMER_FORM,
  ROUTE_ONBOARDING_FURTHER_CLARIFICATION,
  ROUTE_ONBOARDING_IDENTITY_VALIDITY,
  ROUTE_ONBOARDING_PAYMENT_BANK,
  ROUTE_ONBOARDING_PAYMENT_SUM,
  ROUTE_ONBOARDING_PHOTO_ID,
  ROUTE_ONBOARDING_REGISTER,
  ROUTE_ONBOARDING_REQULATORY_QUESTIONS,
  ROUTE_ONBOARDING_SELECT_COUNTRY,
  ROUTE_ONBOARDING_TRANSACTION,
} from '@core/constants/OnboardingRoutes';
import { ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL } from '@core/constants/PortfolioRoutes';
import {
  ROUTE_QUESTION_AGE,
  ROUTE_QUESTION_AMOUNT,
  ROUTE_QUESTION_CAPITAL_INCOME,
  ROUTE_QUESTION_CASH_PURPOSE,
  ROUTE_QUESTION_DAILY_IMPORTANCE_INFO,
  ROUTE_QUESTION_ESG_SUITABILITY_WARNING,
  ROUTE_QUESTION_ETF_COMPARISON,
  ROUTE_QUESTION_EXISTING_AUTHORIZATION,
  ROUTE_QUESTION_EXISTING_CUSTOMER,
  ROUTE_QUESTION_FINANCE,
  ROUTE_QUESTION_FIRST_PROPOSAL,
  ROUTE_QUESTION_FOREIGN_MONEY_TRANSFER,
  ROUTE_QUESTION_INTRO,
  ROUTE_QUESTION_INVESTMENT_PROPOSAL,
  ROUTE_QUESTION_PORTFOLIO_TYPE,
  ROUTE_QUESTION_START,
} from '@core/constants/QuestionRoutes';
import { allQuestions } from '@core/questionnaire/questionCatalogue';
import { type HeaderPreset, withoutLeft, withoutRight, withoutSwipe } from './profileHeaders';
import type { StackRoute } from './RouteStack';

const OnboardingOptions: HeaderPreset = (t) => ({
  ...phaseHeaderOptions,
  title: t('profile.investmentSection.invest-plan'),
  headerRight: () => <CloseToWelcomeButton />,
});

const withoutWayBack: NativeStackNavigationOptions = { ...withoutLeft, ...withoutSwipe };

const routes: readonly StackRoute[] = [
  { name: ROUTE_QUESTION_START, screen: () => QuestionStartScreen, adjustments: { headerShown: false } },
  { name: ROUTE_QUESTION_AGE, screen: () => QuestionAgeScreen },
  { name: ROUTE_QUESTION_AMOUNT, screen: () => AmountScreen },
  { name: ROUTE_QUESTION_PORTFOLIO_TYPE, screen: () => QuestionPortfolioTypeScreen },
  {
    name: ROUTE_QUESTION_ETF_COMPARISON,
    screen: () => OnboardingComparisonScreen,
    adjustments: { headerRight: () => <CloseButton route={ROUTE_QUESTION_PORTFOLIO_TYPE} /> },
  },
  { name: ROUTE_QUESTION_FIRST_PROPOSAL, screen: () => FirstProposalScreen },
  { name: ROUTE_QUESTION_INTRO, screen: () => QuestionIntroScreen },
  { name: ROUTE_QUESTION_FOREIGN_MONEY_TRANSFER, screen: () => QuestionForeignMoneyTransferScreen },
  { name: ROUTE_QUESTION_CASH_PURPOSE, screen: () => QuestionCashPurposeScreen },
  { name: ROUTE_QUESTION_FINANCE, screen: () => QuestionFinanceScreen },
  { name: ROUTE_QUESTION_CAPITAL_INCOME, screen: () => QuestionCapitalIncomeScreen },
  { name: ROUTE_QUESTION_INVESTMENT_PROPOSAL, screen: () => InvestmentProposalScreen },
  { name: ROUTE_QUESTION_DAILY_IMPORTANCE_INFO, screen: () => DailyImportanceInfo },
  {
    name: ROUTE_QUESTION_EXISTING_CUSTOMER,
    screen: () => ExistingCustomerScreen,
    adjustments: withoutWayBack,
  },
  {
    name: ROUTE_QUESTION_EXISTING_AUTHORIZATION,
    screen: () => ExistingAuthorizationScreen,
    adjustments: withoutWayBack,
  },
  { name: ROUTE_QUESTION_ESG_SUITABILITY_WARNING, screen: () => EsgSuitabilityWarningScreen },
  ...allQuestions.map(({ id }) => ({ name: id, screen: () => QuestionScreen })),

  { name: ROUTE_ONBOARDING_REGISTER, screen: () => RegisterScreen },
  {
    name: ROUTE_ONBOARDING_CUSTOMER_FORM,
    screen: () => OnboardingCustomerFormScreen,
    title: 'questions.onboardingCustomerForm.header',
  },
  { name: ROUTE_ONBOARDING_ACCOUNT_NUMBER, screen: () => AccountNumberScreen },
  {
    name: ROUTE_ONBOARDING_REQULATORY_QUESTIONS,
    screen: () => RegulatoryQuestionsScreen,
    title: 'questions.onboardingRegulatoryForm.title',
  },
  {
    name: ROUTE_ONBOARDING_PHOTO_ID,
    screen: () => PhotoIdScreen,
    title: 'idUpdate.id',
    // It follows the creation of the customer, which nobody goes back to.
    adjustments: withoutWayBack,
  },
  { name: ROUTE_ONBOARDING_IDENTITY_VALIDITY, screen: () => IdentityValidityScreen, title: 'idUpdate.id' },
  {
    name: ROUTE_ONBOARDING_CONTRACTS,
    screen: () => OnboardingContractsScreen,
    title: 'questions.accountCreation.check-contract',
  },
  {
    name: ROUTE_ONBOARDING_CONTRACTS_VERIFICATION,
    screen: () => OnboardingVerificationScreen,
    title: 'questions.accountCreation.sign-contract',
    adjustments: withoutWayBack,
  },
  {
    name: ROUTE_ONBOARDING_CREATING_CUSTOMER,
    screen: () => CreatingCustomerScreen,
    title: 'questions.accountCreation.creating-customership',
    adjustments: withoutRight,
  },
  { name: ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL, screen: () => ContractUnsuccessfullScreen },
  {
    name: ROUTE_ONBOARDING_SELECT_COUNTRY,
    screen: () => SelectCountryScreen,
    title: 'form.country-short',
    // A step aside, which is not counted.
    adjustments: { ...withoutRight, header: undefined },
  },
  { name: ROUTE_ONBOARDING_CAMERA, screen: () => CameraScreen, adjustments: { headerShown: false } },
  {
    name: ROUTE_ONBOARDING_PAYMENT_SUM,
    screen: () => OnboardingPaymentSumScreen,
    title: 'steps.first-investment',
  },
  { name: ROUTE_ONBOARDING_PAYMENT_BANK, screen: () => OnboardingBankScreen, title: 'steps.payment' },
  {
    name: ROUTE_ONBOARDING_TRANSACTION,
    screen: () => OnboardingTransactionScreen,
    title: 'invest.bank-transaction',
  },
  {
    name: ROUTE_ONBOARDING_FURTHER_CLARIFICATION,
    screen: () => FurtherClarificationScreen,
    title: 'additional-explanation',
    adjustments: withoutRight,
  },
];

/** The way of a new customer from the first question to the first payment, the first screen first. */
export const questionRoutes = routes.map((route) => ({ preset: OnboardingOptions, ...route }));
