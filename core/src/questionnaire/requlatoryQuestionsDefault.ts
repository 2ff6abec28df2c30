import type { RegulatoryQuestions } from '@core/backend/customer/regulatoryQuestions';
import { FINLAND } from '@core/constants/countries';
import { ASSET_SOURCES, PURPOSE_OPTIONS } from './regulatoryOptions';

/** What the regulatory form starts from. A new record on each call. */
export const requlatoryQuestionsDefault = (): RegulatoryQuestions => ({
  isKovraPrimaryBank: '',
  incompetent: false,
  isPep: false,
  pepCountry: FINLAND.code,
  pepConnection: '',
  pepPosition: '',
  hasForeignPowerOfAttorney: false,
  foreignPowerOfAttorneyCountry: '',
  hasUsShareOfEstate: false,
  hasDualCitizenship: false,
  hasForeignWorkOrResidencePermit: false,
  dualCitizenshipCountry: '',
  foreignWorkOrResidencePermitCountry: '',
  accountPurpose: PURPOSE_OPTIONS[0].value,
  accountPurposeOther: '',
  taxationCountries: [],
  sourceOfFunds: [ASSET_SOURCES[0].value],
  sourceOfFundsOtherDescription: '',
  hasForeignStreetAddress: false,
  foreignStreetAddressCountry: '',
  taxationChoise: '',
  isUnderUsTaxation: '',
});
