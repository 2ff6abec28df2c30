/*
 * Validates the regulatory form and gives translated messages. Most conditional fields go through
 * requiredWhile, which looks at another field of the same object.
 */
import type { TFunction } from 'i18next';
import { array, boolean, object, string } from 'yup';
import { ErrorMessages } from '@components/kit/errorMessages';
import { FINLAND } from '@core/constants/countries';

/** The parts of the form that open with a switch or with "other" have to be filled in while they are open. */
export function regulatoryQuestionsSchema(t: TFunction) {
  const required = string().required(t(ErrorMessages.required));
  // While the condition fails, the plain string rule applies, so a text left over from a closed
  // part blocks nothing.
  const requiredWhile = (field: string, isOpen: (value: unknown) => boolean) =>
    string().when(field, ([value], schema) => (isOpen(value) ? required : schema));
  // Compares strictly, so a switch that has no value yet counts as off.
  const isOn = (value: unknown) => value === true;

  // In the rows "country" means the one of the same row. Finland needs no tin, while a row without
  // a country reports both fields as missing.
  return object({
    isKovraPrimaryBank: required,
    accountPurpose: string().required(t(ErrorMessages.chooseAccountPurpose)),
    accountPurposeOther: requiredWhile('accountPurpose', (purpose) => purpose === 'Other'),
    sourceOfFunds: array().of(string()).min(1, t(ErrorMessages.chooseOneSourceOfFunds)),
    sourceOfFundsOtherDescription: requiredWhile(
      'sourceOfFunds',
      (sources) => Array.isArray(sources) && sources.includes('sourceOfFundsOther'),
    ),
    isPep: boolean(),
    pepConnection: requiredWhile('isPep', isOn),
    pepCountry: requiredWhile('isPep', isOn),
    pepPosition: requiredWhile('isPep', isOn),
    taxationChoise: required,
    taxationCountries: array().of(
      object({ country: required, tin: requiredWhile('country', (country) => country !== FINLAND.code) }),
    ),
    hasDualCitizenship: boolean(),
    dualCitizenshipCountry: requiredWhile('hasDualCitizenship', isOn),
  });
}
