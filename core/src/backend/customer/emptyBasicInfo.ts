/*
 * Builds, once at load, a complete basic info reply for a person of whom nothing is known. Lists
 * of member names are expanded by `filledWith` and spread into the parts of the reply, some
 * members as null and others as text, as the list they stand in decides. Converters can thus run
 * on it as on any real reply; the mock API makes its bank-identified customer from it.
 */
import type { BasicInfoReply } from './basicInfoReply';

/**
 * Makes an object with one member for each name, all holding the same value: `filledWith(null, 'co
 * id')` gives co and id, both null. Splitting on any run of white space lets a list wrap over
 * several lines, but a list must not begin or end with white space, as that would add a member
 * with an empty name. The names are plain text to the compiler, so a misspelt one goes unnoticed
 * here.
 */
const filledWith = <Value>(value: Value, names: string): Record<string, Value> =>
  Object.fromEntries(names.split(/\s+/).map((name) => [name, value]));

/**
 * A function and not a constant, so that the home and the postal address are separate objects and
 * a change to one does not show up in the other.
 */
const emptyAddressReply = () => ({
  ...filledWith(null, 'addressType co id name state'),
  ...filledWith('', 'city country postalCode street'),
});

/** What the back end sends of somebody it has only just heard of: every member stands there, and none says a thing. */
export const emptyBasicInfo: BasicInfoReply & { assetContract: object } = {
  assetContract: filledWith(
    null,
    `bondMax bondMin contractName contractType equityMax equityMin managementFee moneyMarketMax moneyMarketMin
    othersMax othersMin signed`,
  ),
  basicInfo: {
    ...filledWith(
      null,
      `accountPurpose accountPurposeDescription bankAccountNumber basicInfoSignedOn calculatedPortfolioValue
      calculatedPortfolioValueAfterLoss capitalIncome classification customerId dualNationalityCountry
      employmentOtherDescription extraTaxCountries extraTins foreignPostalServiceCountry
      foreignPowerOfAttorneyCountry hasDualNationality hasForeignPostalService hasForeignPowerOfAttorney
      hasRegularMoneyTransfersAbroad hasUsEstate hasWorkOrResidencePermit illiquidOptions impactOnLife
      investmentGoal investmentHorizon investorExperience isSuitableCapitalInvestments
      isSuitableCapitalSecuredStructuredProducts isSuitableCombinationFunds isSuitableCommodities
      isSuitableDiscretionaryAssetManagement isSuitableEquities isSuitableEquityFunds
      isSuitableHighYieldAndPerpetual isSuitableHighYieldFixedIncomeFunds isSuitableLeveragedProducts
      isSuitableMoneyMarket isSuitableUnsecuredStructuredProducts knowledgeCapitalInvestments
      knowledgeCapitalSecuredStructuredProducts knowledgeCombinationFunds knowledgeCommodities
      knowledgeComplexDebt knowledgeDiscretionaryAssetManagement knowledgeEquities knowledgeFixedIncome
      knowledgeLeveragedSecurities knowledgeMoneyMarketFunds knowledgeUnsecuredStructuredProducts lossReaction
      monthlyExpenditure monthlyIncome negativeReaction otherAssets pepOtherCountry pepOtherPosition pepOtherWho
      pepCountry pepPosition portfolioShare regularMoneyTransfersAbroadCountry savings
      sourceOfFundsBusinessProfit sourceOfFundsCompanyCashflow sourceOfFundsExit sourceOfFundsGift
      sourceOfFundsIncome sourceOfFundsInheritance sourceOfFundsInvesting sourceOfFundsInvestments
      sourceOfFundsOther sourceOfFundsOtherDescription taxCountry1 taxCountry2 taxCountry3 tin1 tin2 tin3
      totalDebt workOrResidencePermitCountry`,
    ),
    ...filledWith('', 'educationalLevel employmentStatus profession'),
  },
  customer: {
    ...filledWith(null, 'accountSegment accountState accountType customerId isMarketingPermitted'),
    ...filledWith('', 'countryOfBirth email firstName fullName lastName nationality phoneNumber ssnBic'),
    address: emptyAddressReply(),
    postalAddress: emptyAddressReply(),
  },
};
