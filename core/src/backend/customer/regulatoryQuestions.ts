/*
 * Turns the back end's basic info into the regulatory answers that the app works with, and defines
 * their shape. Missing texts become empty and missing booleans mostly null, so that an unanswered
 * question can be told from a "no". Source flags are gathered into a list, and the tax members go
 * through the taxation helpers. `toRegulatoryAnswers` takes the same shape back to the record's
 * names.
 */
import type { AssetSource } from '@core/questionnaire/regulatoryOptions';
import type { BasicInfoReply } from './basicInfoReply';
import { type TaxationCountry, toTaxationChoise, toTaxationCountries, toUsTaxation } from './taxation';

/** What the law requires the bank to know about its customer. Countries are codes, unanswered texts empty. */
export interface RegulatoryQuestions {
  /** "Yes" or "No". */
  isKovraPrimaryBank: string;
  accountPurpose: string;
  /**
   * Counts only while `accountPurpose` is "Other"; otherwise null is sent in its place.
   */
  accountPurposeOther: string;
  dualCitizenshipCountry: string;
  foreignStreetAddressCountry: string;
  foreignPowerOfAttorneyCountry: string;
  foreignWorkOrResidencePermitCountry: string;
  /**
   * Null means that the record holds no answer. On sending, null passes through as it is, and the
   * country that belongs to it is sent as null.
   */
  hasDualCitizenship: boolean | null;
  hasForeignWorkOrResidencePermit: boolean | null;
  hasForeignStreetAddress: boolean | null;
  hasForeignPowerOfAttorney: boolean | null;
  hasUsShareOfEstate: boolean | null;
  /** The customer has a trustee. */
  incompetent: boolean;
  /** Politically exposed person. */
  isPep: boolean;
  /**
   * Sent, like the position, only while `isPep` is true; `pepConnection` is sent regardless.
   */
  pepCountry: string;
  pepPosition: string;
  pepConnection: string;
  sourceOfFunds: AssetSource[];
  sourceOfFundsOtherDescription: string;
  taxationCountries: TaxationCountry[];
  /** "OnlyFinland", "FinlandAndAbroad" or "OnlyAbroad". */
  taxationChoise: string;
  /** "Yes" or "No". */
  isUnderUsTaxation: string;
}

/**
 * These names are both members of the basic info and values of the answer, which lets one list
 * serve for reading the flags. Its order is the order of the resulting `sourceOfFunds`.
 */
const assetSources: readonly AssetSource[] = [
  'sourceOfFundsIncome',
  'sourceOfFundsInheritance',
  'sourceOfFundsGift',
  'sourceOfFundsExit',
  'sourceOfFundsInvesting',
  'sourceOfFundsOther',
  'sourceOfFundsBenefits',
  'sourceOfFundsRealEstate',
  'sourceOfFundsPension',
];

/**
 * A flag that is absent or null counts as not chosen.
 */
const toAssetSources = (basicInfo: BasicInfoReply['basicInfo']) =>
  assetSources.filter((source) => basicInfo[source]);

/**
 * Only a real boolean gives an answer. `booleanToYesNoAnswer` differs: it makes "No" of a missing
 * value, where this one leaves the question open.
 */
function toYesNo(value?: boolean | null) {
  if (typeof value !== 'boolean') return '';
  return value ? 'Yes' : 'No';
}

export function toRequlatoryQuestions(basicInfo: BasicInfoReply['basicInfo']): RegulatoryQuestions {
  // Worked out once, because the choice and the US answer below must agree with the list they are
  // drawn from.
  const taxationCountries = toTaxationCountries(basicInfo);
  return {
    isKovraPrimaryBank: toYesNo(basicInfo.isKovraMainBank),
    accountPurpose: basicInfo.accountPurpose ?? '',
    accountPurposeOther: basicInfo.accountPurposeDescription ?? '',
    dualCitizenshipCountry: basicInfo.dualNationalityCountry ?? '',
    foreignStreetAddressCountry: basicInfo.foreignPostalServiceCountry ?? '',
    foreignPowerOfAttorneyCountry: basicInfo.foreignPowerOfAttorneyCountry ?? '',
    foreignWorkOrResidencePermitCountry: basicInfo.workOrResidencePermitCountry ?? '',
    hasDualCitizenship: basicInfo.hasDualNationality ?? null,
    hasForeignWorkOrResidencePermit: basicInfo.hasWorkOrResidencePermit ?? null,
    hasForeignStreetAddress: basicInfo.hasForeignPostalService ?? null,
    hasForeignPowerOfAttorney: basicInfo.hasForeignPowerOfAttorney ?? null,
    hasUsShareOfEstate: basicInfo.hasUsEstate ?? null,
    incompetent: false,
    isPep: basicInfo.isPep ?? false,
    pepCountry: basicInfo.pepCountry ?? '',
    pepPosition: basicInfo.pepPosition ?? '',
    pepConnection: basicInfo.pepConnection ?? '',
    sourceOfFunds: toAssetSources(basicInfo),
    sourceOfFundsOtherDescription:
      (basicInfo.sourceOfFundsOther && basicInfo.sourceOfFundsOtherDescription) || '',
    taxationCountries,
    taxationChoise: toTaxationChoise(taxationCountries),
    isUnderUsTaxation: toUsTaxation(taxationCountries),
  };
}
