// The way of a new customer from the proposal to the first payment. The contract update shares some of the screens.
export const ROUTE_ONBOARDING_REGISTER = 'OnboardingRegister';
export const ROUTE_ONBOARDING_CUSTOMER_FORM = 'OnboardingCustomerForm';
/**
 * The string is what identifies the route, so any place that writes it out as a literal needs
 * exactly this spelling.
 */
export const ROUTE_ONBOARDING_REQULATORY_QUESTIONS = 'OnboardingRequlatoryQuestions';
export const ROUTE_ONBOARDING_ACCOUNT_NUMBER = 'OnboardingAccountNumber';
export const ROUTE_ONBOARDING_CONTRACTS = 'OnboardingContracts';
export const ROUTE_ONBOARDING_CONTRACTS_VERIFICATION = 'OnboardingContractsVerification';
export const ROUTE_ONBOARDING_CREATING_CUSTOMER = 'OnboardingCreatingCustomer';
/**
 * The value says IdPhoto where the constant says PHOTO_ID, so a text search for one form does not
 * find the other.
 */
export const ROUTE_ONBOARDING_PHOTO_ID = 'OnboardingIdPhoto';
export const ROUTE_ONBOARDING_CAMERA = 'OnboardingCamera';
export const ROUTE_ONBOARDING_IDENTITY_VALIDITY = 'OnboardingIdentityValidity';
export const ROUTE_ONBOARDING_SELECT_COUNTRY = 'OnboardingSelectCountry';
export const ROUTE_ONBOARDING_FURTHER_CLARIFICATION = 'OnboardingFurtherClarification';
export const ROUTE_ONBOARDING_PAYMENT_SUM = 'OnboardingPaymentSum';
export const ROUTE_ONBOARDING_PAYMENT_BANK = 'OnboardingPaymentBank';
/**
 * The value carries "Payment", which the constant's name leaves out.
 */
export const ROUTE_ONBOARDING_TRANSACTION = 'OnboardingPaymentTransaction';
