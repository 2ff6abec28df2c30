/*
 * Builds the regulatory part of the record that goes to the back end from the answers held in the
 * app. Simple answers are renamed, and follow-up details become null when their main answer
 * doesn't call for them. Sources of funds unfold from a list into one flag per source, and tax
 * countries from a list into numbered places. `toRequlatoryQuestions` does the reverse when a
 * record is read.
 */
import { FINLAND } from '@core/constants/countries';
import { ASSET_SOURCES, type AssetSource } from '@core/questionnaire/regulatoryOptions';
import type { RegulatoryQuestions } from './regulatoryQuestions';
import type { TaxationCountry } from './taxation';

/**
 * Null both for an unused place and for Finland, even if a Finnish number was entered.
 */
const tinAbroad = (entry?: TaxationCountry) => (entry && entry.country !== FINLAND.code ? entry.tin : null);

/** The record has three places for tax countries; further ones share two lists. */
function toTaxMembers([first, second, third, ...extra]: readonly TaxationCountry[]) {
  // Both lists keep the same order, since a number belongs to the country at the same position: SE
  // with 11 and DE with 22 as fourth and fifth entries give "SE,DE" and "11,22". Null when there
  // are three countries or fewer.
  const joined = (member: keyof TaxationCountry) =>
    extra.length > 0 ? extra.map((entry) => entry[member]).join(',') : null;
  // Places are filled in list order, so the first entry becomes `taxCountry1`.
  return {
    taxCountry1: first?.country ?? null,
    taxCountry2: second?.country ?? null,
    taxCountry3: third?.country ?? null,
    tin1: tinAbroad(first),
    tin2: tinAbroad(second),
    tin3: tinAbroad(third),
    extraTaxCountries: joined('country'),
    extraTins: joined('tin'),
  };
}

function toSourceMembers({ sourceOfFunds, sourceOfFundsOtherDescription }: RegulatoryQuestions) {
  // Each option gets a flag, so a source that wasn't picked is sent as false and not left out.
  const flags = ASSET_SOURCES.map(({ value }) => [value, sourceOfFunds.includes(value)]);
  // The members after the spread win over flags of the same name.
  return {
    ...(Object.fromEntries(flags) as Record<AssetSource, boolean>),
    sourceOfFundsInvestments: false,
    sourceOfFundsOtherDescription: sourceOfFunds.includes('sourceOfFundsOther')
      ? sourceOfFundsOtherDescription
      : null,
  };
}

/** Details of an answer are sent only while the answer itself asks for them. */
export const toRegulatoryAnswers = (questions: RegulatoryQuestions) => ({
  isKovraMainBank: questions.isKovraPrimaryBank === 'Yes',
  accountPurpose: questions.accountPurpose,
  accountPurposeDescription: questions.accountPurpose === 'Other' ? questions.accountPurposeOther : null,
  hasDualNationality: questions.hasDualCitizenship,
  dualNationalityCountry: questions.hasDualCitizenship ? questions.dualCitizenshipCountry : null,
  hasForeignPostalService: questions.hasForeignStreetAddress,
  foreignPostalServiceCountry: questions.hasForeignStreetAddress
    ? questions.foreignStreetAddressCountry
    : null,
  hasForeignPowerOfAttorney: questions.hasForeignPowerOfAttorney,
  foreignPowerOfAttorneyCountry: questions.hasForeignPowerOfAttorney
    ? questions.foreignPowerOfAttorneyCountry
    : null,
  hasWorkOrResidencePermit: questions.hasForeignWorkOrResidencePermit,
  workOrResidencePermitCountry: questions.hasForeignWorkOrResidencePermit
    ? questions.foreignWorkOrResidencePermitCountry
    : null,
  hasUsEstate: questions.hasUsShareOfEstate,
  isPep: questions.isPep,
  pepCountry: questions.isPep ? questions.pepCountry : null,
  pepPosition: questions.isPep ? questions.pepPosition : null,
  pepConnection: questions.pepConnection,
  ...toSourceMembers(questions),
  ...toTaxMembers(questions.taxationCountries),
});
