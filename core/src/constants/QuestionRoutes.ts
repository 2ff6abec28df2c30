// The screens of the questionnaire that ask for more than one answer, or for none. The others are named by question id.
export const ROUTE_QUESTION_START = 'QuestionStart';
export const ROUTE_QUESTION_AGE = 'QuestionAge';
export const ROUTE_QUESTION_AMOUNT = 'QuestionAmount';
export const ROUTE_QUESTION_INTRO = 'QuestionIntro';
export const ROUTE_QUESTION_PORTFOLIO_TYPE = 'QuestionPortfolioType';
export const ROUTE_QUESTION_ETF_COMPARISON = 'QuestionEtfComparison';
export const ROUTE_QUESTION_FIRST_PROPOSAL = 'QuestionFirstProposal';
export const ROUTE_QUESTION_FINANCE = 'QuestionFinance';
export const ROUTE_QUESTION_CAPITAL_INCOME = 'QuestionCapitalIncome';
/**
 * The value of the next route begins with this whole value, so the two can be told apart only by
 * comparing full names, not by a prefix.
 */
export const ROUTE_QUESTION_INVESTMENT_PROPOSAL = 'QuestionInvestmentProposal';
export const ROUTE_QUESTION_INVESTMENT_PROPOSAL_SHOW = 'QuestionInvestmentProposalShow';
export const ROUTE_QUESTION_DAILY_IMPORTANCE_INFO = 'QuestionDailyImportanceInfo';
export const ROUTE_QUESTION_EXISTING_AUTHORIZATION = 'QuestionExistingAuthorization';
export const ROUTE_QUESTION_EXISTING_CUSTOMER = 'QuestionExistingCustomer';
/**
 * This value and the two after it lack the "Question" prefix that the others carry, so code that
 * picks out these routes by that prefix would pass them over.
 */
export const ROUTE_QUESTION_ESG_SUITABILITY_WARNING = 'EsgSuitabilityWarning';
export const ROUTE_QUESTION_FOREIGN_MONEY_TRANSFER = 'ForeignMoneyTransfer';
export const ROUTE_QUESTION_CASH_PURPOSE = 'CashPurpose';
