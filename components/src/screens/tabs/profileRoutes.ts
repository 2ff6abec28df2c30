import { AccountNumberScreen } from '@components/screens/contract/AccountNumberScreen';
import { ContractConfirmDigiScreen } from '@components/screens/contract/ContractConfirmDigiScreen';
import { ContractConfirmScreen } from '@components/screens/contract/ContractConfirmScreen';
import { ContractStartHalcyraScreen } from '@components/screens/contract/ContractStartHalcyraScreen';
import { contractStartScreens } from '@components/screens/contract/ContractStartScreen';
import { ContractSummaryScreen } from '@components/screens/contract/ContractSummaryScreen';
import { ContractVerificationScreen } from '@components/screens/contract/ContractVerificationScreen';
import { CustomerFormScreen } from '@components/screens/contract/CustomerFormScreen';
import { FundExplanationScreen } from '@components/screens/contract/FundExplanationScreen';
import { CalculatorScreen } from '@components/screens/calculator/CalculatorScreen';
import { FaqScreen } from '@components/screens/faq/FaqScreen';
import { FeedbackDoneScreen } from '@components/screens/feedback/FeedbackDoneScreen';
import { FeedbackScreen } from '@components/screens/feedback/FeedbackScreen';
import { DiscountCodeDoneScreen, DiscountCodeScreen } from '@components/screens/discount/DiscountCodeScreens';
import { CameraScreen } from '@components/screens/identity/CameraScreen';
import { IdentityCardSummaryScreen } from '@components/screens/identity/IdentityCardSummaryScreen';
import { IdentityValidityScreen } from '@components/screens/identity/IdentityValidityScreen';
import { CustomerPhotoIdScreen } from '@components/screens/identity/PhotoIdScreen';
import { AppInfoScreen } from '@components/screens/profile/AppInfoScreen';
import { AuthorizationsScreen } from '@components/screens/profile/AuthorizationsScreen';
import {
  ChangeAccountNumberDoneScreen,
  ChangeAccountNumberScreen,
} from '@components/screens/profile/ChangeAccountNumberScreens';
import {
  ChangePasswordDoneScreen,
  ProfileChangePasswordScreen,
} from '@components/screens/profile/ChangePasswordScreens';
import {
  ChangePhoneDoneScreen,
  ChangePhoneErrorScreen,
  ChangePhoneScreen,
} from '@components/screens/profile/ChangePhoneScreens';
import {
  ChangeUsernameDoneScreen,
  ChangeUsernameScreen,
  ChangeUsernameVerificationScreen,
} from '@components/screens/profile/ChangeUsernameScreens';
import {
  ConsPaymentInfoScreen,
  DigiPaymentInfoScreen,
} from '@components/screens/profile/ProfilePaymentInfoScreens';
import { ProfileInvestmentProposalScreen } from '@components/screens/profile/ProfileInvestmentProposalScreen';
import { ProfileScreen } from '@components/screens/profile/ProfileScreen';
import { StyleGuideScreen } from '@components/screens/profile/StyleGuideScreen';
import { TestingScreen } from '@components/screens/profile/TestingScreen';
import { ContractRiskScreen } from '@components/screens/proposal/ContractRiskScreen';
import {
  TwoFactorToggleDonenScreen,
  TwoFactorToggleStartScreen,
  TwoFactorToggleVerificationScreen,
} from '@components/screens/profile/TwoFactorToggleScreens';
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
  ROUTE_APP_INFO,
  ROUTE_CALCULATOR,
  ROUTE_TWO_FACTOR_TOGGLE,
  ROUTE_TWO_FACTOR_TOGGLE_DONE,
  ROUTE_TWO_FACTOR_TOGGLE_START,
} from '@core/constants/AppRoutes';
import {
  ROUTE_CONTRACT_ACCOUNT_NUMBER,
  ROUTE_CONTRACT_CONFIRM,
  ROUTE_CONTRACT_CONFIRM_DIGI,
  ROUTE_CONTRACT_CUSTOMER_FORM,
  ROUTE_CONTRACT_FORCE_START_CONSULTATIVE,
  ROUTE_CONTRACT_FUND_EXPLANATION,
  ROUTE_CONTRACT_RISK,
  ROUTE_CONTRACT_START,
  ROUTE_CONTRACT_START_CONSULTATIVE,
  ROUTE_CONTRACT_START_HALCYRA,
  ROUTE_CONTRACT_START_OPEN_CONSULTATIVE,
  ROUTE_CONTRACT_SUMMARY,
  ROUTE_CONTRACT_UNSUCCESSFULL,
  ROUTE_CONTRACT_VERIFICATION,
} from '@core/constants/ContractRoutes';
import { ROUTE_FEEDBACK, ROUTE_FEEDBACK_DONE } from '@core/constants/HomeRoutes';
import {
  ROUTE_IDENTITY_CARD_CAMERA,
  ROUTE_IDENTITY_CARD_PHOTO_ID,
  ROUTE_IDENTITY_CARD_SUMMARY,
  ROUTE_IDENTITY_CARD_VALIDITY,
} from '@core/constants/IdentityCardRoutes';
import {
  ROUTE_ONBOARDING_FURTHER_CLARIFICATION,
  ROUTE_ONBOARDING_REQULATORY_QUESTIONS,
  ROUTE_ONBOARDING_SELECT_COUNTRY,
} from '@core/constants/OnboardingRoutes';
import { ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL } from '@core/constants/PortfolioRoutes';
import {
  ROUTE_PROFILE,
  ROUTE_PROFILE_CHANGE_ACCOUNT_NUMBER,
  ROUTE_PROFILE_CHANGE_ACCOUNT_NUMBER_DONE,
  ROUTE_PROFILE_CHANGE_AUTHORIZATION,
  ROUTE_PROFILE_CHANGE_PASSWORD,
  ROUTE_PROFILE_CHANGE_PASSWORD_DONE,
  ROUTE_PROFILE_CHANGE_PHONE,
  ROUTE_PROFILE_CHANGE_PHONE_DONE,
  ROUTE_PROFILE_CHANGE_PHONE_ERROR,
  ROUTE_PROFILE_CHANGE_USERNAME,
  ROUTE_PROFILE_CHANGE_USERNAME_DONE,
  ROUTE_PROFILE_CHANGE_USERNAME_VERIFICATION,
  ROUTE_PROFILE_CONS_PAYMENT_INFO,
  ROUTE_PROFILE_DIGI_PAYMENT_INFO,
  ROUTE_PROFILE_FAQ,
  ROUTE_PROFILE_INVESTMENT_PROPOSAL,
  ROUTE_PROFILE_STYLE_GUIDE,
  ROUTE_PROFILE_TESTING,
  ROUTE_PROFILE_DISCOUNT_CODE,
  ROUTE_PROFILE_DISCOUNT_CODE_DONE,
} from '@core/constants/ProfileRoutes';
import {
  ROUTE_QUESTION_CAPITAL_INCOME,
  ROUTE_QUESTION_CASH_PURPOSE,
  ROUTE_QUESTION_DAILY_IMPORTANCE_INFO,
  ROUTE_QUESTION_ESG_SUITABILITY_WARNING,
  ROUTE_QUESTION_FINANCE,
  ROUTE_QUESTION_FOREIGN_MONEY_TRANSFER,
} from '@core/constants/QuestionRoutes';
import { allQuestions } from '@core/questionnaire/questionCatalogue';
import { feedbackDoneOptions } from './feedbackDoneOptions';
import {
  closeToHome,
  closeToProfile,
  ContractOptions,
  IdentityCardOptions,
  InfoOptions,
  withoutLeft,
  withoutRight,
  withoutSwipe,
} from './profileHeaders';
import type { StackRoute } from './RouteStack';

/** Every screen of the profile tab, the first one first. */
export const profileRoutes: readonly StackRoute[] = [
  { name: ROUTE_PROFILE, screen: () => ProfileScreen, adjustments: withoutLeft },
  {
    name: ROUTE_PROFILE_CHANGE_AUTHORIZATION,
    screen: () => AuthorizationsScreen,
    title: 'app.faq.customershipfaq.customershipfaqheader',
  },

  {
    name: ROUTE_PROFILE_CHANGE_PASSWORD,
    screen: () => ProfileChangePasswordScreen,
    title: 'profile.settingsSection.change-password',
    adjustments: closeToProfile,
  },
  {
    name: ROUTE_PROFILE_CHANGE_PASSWORD_DONE,
    screen: () => ChangePasswordDoneScreen,
    title: 'password',
    adjustments: closeToProfile,
  },
  { name: ROUTE_PROFILE_CHANGE_USERNAME, screen: () => ChangeUsernameScreen, title: 'navigator.username' },
  {
    name: ROUTE_PROFILE_CHANGE_USERNAME_VERIFICATION,
    screen: () => ChangeUsernameVerificationScreen,
    title: 'navigator.username',
    adjustments: closeToProfile,
  },
  {
    name: ROUTE_PROFILE_CHANGE_USERNAME_DONE,
    screen: () => ChangeUsernameDoneScreen,
    title: 'navigator.username',
    adjustments: closeToProfile,
  },
  { name: ROUTE_PROFILE_CHANGE_PHONE, screen: () => ChangePhoneScreen, title: 'form.phone-number' },
  {
    name: ROUTE_PROFILE_CHANGE_PHONE_DONE,
    screen: () => ChangePhoneDoneScreen,
    title: 'form.phone-number',
    adjustments: closeToProfile,
  },
  {
    name: ROUTE_PROFILE_CHANGE_PHONE_ERROR,
    screen: () => ChangePhoneErrorScreen,
    title: 'form.phone-number',
    adjustments: closeToProfile,
  },
  {
    name: ROUTE_PROFILE_CHANGE_ACCOUNT_NUMBER,
    screen: () => ChangeAccountNumberScreen,
    title: 'profile.contractSection.update-bankno',
  },
  {
    name: ROUTE_PROFILE_CHANGE_ACCOUNT_NUMBER_DONE,
    screen: () => ChangeAccountNumberDoneScreen,
    title: 'questions.accountNumber.title',
    adjustments: closeToProfile,
  },
  {
    name: ROUTE_TWO_FACTOR_TOGGLE_START,
    screen: () => TwoFactorToggleStartScreen,
    title: 'profile.two-way-authentication',
  },
  {
    name: ROUTE_TWO_FACTOR_TOGGLE,
    screen: () => TwoFactorToggleVerificationScreen,
    title: 'profile.two-way-authentication',
    adjustments: withoutSwipe,
  },
  {
    name: ROUTE_TWO_FACTOR_TOGGLE_DONE,
    screen: () => TwoFactorToggleDonenScreen,
    title: 'profile.two-way-authentication',
    adjustments: { ...withoutLeft, ...withoutRight },
  },

  {
    name: ROUTE_PROFILE_DIGI_PAYMENT_INFO,
    screen: () => DigiPaymentInfoScreen,
    title: 'navigator.payment-info',
  },
  {
    name: ROUTE_PROFILE_CONS_PAYMENT_INFO,
    screen: () => ConsPaymentInfoScreen,
    title: 'navigator.payment-info',
  },
  {
    name: ROUTE_PROFILE_INVESTMENT_PROPOSAL,
    screen: () => ProfileInvestmentProposalScreen,
    title: 'profile.investmentSection.invest-plan',
  },
  {
    name: ROUTE_PROFILE_DISCOUNT_CODE,
    screen: () => DiscountCodeScreen,
    title: 'onboarding.discount-code',
  },
  {
    name: ROUTE_PROFILE_DISCOUNT_CODE_DONE,
    screen: () => DiscountCodeDoneScreen,
    title: 'onboarding.discount-code',
  },
  { name: ROUTE_APP_INFO, screen: () => AppInfoScreen, preset: InfoOptions },
  { name: ROUTE_PROFILE_FAQ, screen: () => FaqScreen, title: 'faq.faq' },
  { name: ROUTE_FEEDBACK, screen: () => FeedbackScreen },
  { name: ROUTE_FEEDBACK_DONE, screen: () => FeedbackDoneScreen, preset: feedbackDoneOptions },
  { name: ROUTE_CALCULATOR, screen: () => CalculatorScreen },

  { name: ROUTE_PROFILE_TESTING, screen: () => TestingScreen, title: 'navigator.test' },
  {
    name: ROUTE_PROFILE_STYLE_GUIDE,
    screen: () => StyleGuideScreen,
    adjustments: { title: ROUTE_PROFILE_STYLE_GUIDE },
  },

  { name: ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL, screen: () => ContractUnsuccessfullScreen },
  { name: ROUTE_CONTRACT_UNSUCCESSFULL, screen: () => ContractUnsuccessfullScreen, preset: ContractOptions },

  { name: ROUTE_IDENTITY_CARD_PHOTO_ID, screen: () => CustomerPhotoIdScreen, preset: IdentityCardOptions },
  {
    name: ROUTE_IDENTITY_CARD_CAMERA,
    screen: () => CameraScreen,
    preset: IdentityCardOptions,
    adjustments: { headerShown: false },
  },
  { name: ROUTE_IDENTITY_CARD_VALIDITY, screen: () => IdentityValidityScreen, preset: IdentityCardOptions },
  { name: ROUTE_IDENTITY_CARD_SUMMARY, screen: () => IdentityCardSummaryScreen, preset: IdentityCardOptions },

  { name: ROUTE_CONTRACT_START, screen: () => contractStartScreens.default, preset: ContractOptions },
  {
    name: ROUTE_CONTRACT_START_CONSULTATIVE,
    screen: () => contractStartScreens.consultative,
    preset: ContractOptions,
    adjustments: withoutLeft,
  },
  {
    name: ROUTE_CONTRACT_START_OPEN_CONSULTATIVE,
    screen: () => contractStartScreens.openconsultative,
    preset: ContractOptions,
    title: 'profile.investmentSection.create-invest-portfolio',
  },
  {
    name: ROUTE_CONTRACT_FORCE_START_CONSULTATIVE,
    screen: () => contractStartScreens.forceconsultative,
    preset: ContractOptions,
    adjustments: { ...withoutLeft, ...closeToHome },
  },
  {
    name: ROUTE_CONTRACT_START_HALCYRA,
    screen: () => ContractStartHalcyraScreen,
    adjustments: { headerShown: false, ...withoutSwipe },
  },
  {
    name: ROUTE_CONTRACT_CUSTOMER_FORM,
    screen: () => CustomerFormScreen,
    preset: ContractOptions,
    title: 'questions.onboardingCustomerForm.header',
  },
  {
    name: ROUTE_CONTRACT_ACCOUNT_NUMBER,
    screen: () => AccountNumberScreen,
    preset: ContractOptions,
    title: 'questions.accountNumber.title',
  },
  { name: ROUTE_CONTRACT_FUND_EXPLANATION, screen: () => FundExplanationScreen, preset: ContractOptions },
  { name: ROUTE_CONTRACT_RISK, screen: () => ContractRiskScreen, preset: ContractOptions },
  { name: ROUTE_CONTRACT_CONFIRM, screen: () => ContractConfirmScreen, preset: ContractOptions },
  { name: ROUTE_CONTRACT_CONFIRM_DIGI, screen: () => ContractConfirmDigiScreen, preset: ContractOptions },
  {
    name: ROUTE_CONTRACT_VERIFICATION,
    screen: () => ContractVerificationScreen,
    preset: ContractOptions,
    adjustments: { ...withoutLeft, ...withoutSwipe },
  },
  {
    name: ROUTE_CONTRACT_SUMMARY,
    screen: () => ContractSummaryScreen,
    preset: ContractOptions,
    // The step behind it is spent.
    adjustments: { ...withoutLeft, ...withoutSwipe },
  },
  {
    name: ROUTE_ONBOARDING_REQULATORY_QUESTIONS,
    screen: () => RegulatoryQuestionsScreen,
    preset: ContractOptions,
    title: 'questions.onboardingRegulatoryForm.title',
  },
  {
    name: ROUTE_ONBOARDING_SELECT_COUNTRY,
    screen: () => SelectCountryScreen,
    preset: ContractOptions,
    title: 'form.country-short',
    adjustments: withoutRight,
  },
  {
    name: ROUTE_ONBOARDING_FURTHER_CLARIFICATION,
    screen: () => FurtherClarificationScreen,
    preset: ContractOptions,
    title: 'additional-explanation',
    adjustments: withoutRight,
  },
  { name: ROUTE_QUESTION_FINANCE, screen: () => QuestionFinanceScreen, preset: ContractOptions },
  { name: ROUTE_QUESTION_CAPITAL_INCOME, screen: () => QuestionCapitalIncomeScreen, preset: ContractOptions },
  {
    name: ROUTE_QUESTION_FOREIGN_MONEY_TRANSFER,
    screen: () => QuestionForeignMoneyTransferScreen,
    preset: ContractOptions,
  },
  { name: ROUTE_QUESTION_CASH_PURPOSE, screen: () => QuestionCashPurposeScreen, preset: ContractOptions },
  { name: ROUTE_QUESTION_DAILY_IMPORTANCE_INFO, screen: () => DailyImportanceInfo, preset: ContractOptions },
  {
    name: ROUTE_QUESTION_ESG_SUITABILITY_WARNING,
    screen: () => EsgSuitabilityWarningScreen,
    adjustments: closeToProfile,
  },
  ...allQuestions.map(({ id }) => ({ name: id, screen: () => QuestionScreen, preset: ContractOptions })),
];
