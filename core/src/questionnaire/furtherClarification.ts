import type { RegulatoryQuestions } from '@core/backend/customer/regulatoryQuestions';
import type { TaxationCountry } from '@core/backend/customer/taxation';
import { FINLAND, USA } from '@core/constants/countries';

/** Why a person has to look at the answers. Customer service reads it, in Finnish. */
export const FurtherClarificationMessages = {
  incompetent: 'Vajaavaltainen',
  taxationCountryUsa: 'Verotusmaana 🇺🇸',
  primaryTaxationCountryNotFinland: 'Ensisijainen verotusmaa ei ole 🇫🇮',
} as const;

/** `success` means that clarification is needed, `response` why. */
type Clarification = { success: true; response: string } | { success: false; response?: undefined };

const needed = (response: string): Clarification => ({ success: true, response });
const notNeeded: Clarification = { success: false };

export function taxCountryInvalid(taxationCountries: readonly TaxationCountry[]): Clarification {
  if (taxationCountries.some(({ country }) => country === USA.code)) {
    return needed(FurtherClarificationMessages.taxationCountryUsa);
  }
  const [primary] = taxationCountries;
  return primary && primary.country !== FINLAND.code
    ? needed(FurtherClarificationMessages.primaryTaxationCountryNotFinland)
    : notNeeded;
}

/** Some answers rule out a contract without a talk to customer service. */
export const validateRegulatoryQuestions = ({
  incompetent,
  taxationCountries,
}: Pick<RegulatoryQuestions, 'incompetent' | 'taxationCountries'>) =>
  incompetent ? needed(FurtherClarificationMessages.incompetent) : taxCountryInvalid(taxationCountries);
