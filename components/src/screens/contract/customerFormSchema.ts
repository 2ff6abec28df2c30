/*
 * Builds the yup schema of the customer form. The messages are translated while it is built, so
 * another language needs a new schema.
 */
import type { TFunction } from 'i18next';
import { object, string } from 'yup';
import { ErrorMessages } from '@components/kit/errorMessages';
import { phoneNumberRegex } from '@core/helpers/formatTexts';

const addressSchema = (t: TFunction) => {
  const required = string().required(t(ErrorMessages.required));
  return object({ street: required, postalCode: required, city: required, country: required });
};

export const customerFormValidationSchema = (t: TFunction) => {
  // Sharing this is fine: yup schemas are immutable, and matches() returns a new one for the phone
  // alone.
  const required = string().required(t(ErrorMessages.required));
  // The postal address is checked only while isPostAddress is true; otherwise its empty fields
  // block nothing.
  return object({
    nationality: required,
    countryOfBirth: required,
    phone: required.matches(phoneNumberRegex, t(ErrorMessages.checkPhoneNumber)),
    profession: required,
    levelOfEducation: string().required(t(ErrorMessages.chooseEducation)),
    socioeconomicStatus: string().required(t(ErrorMessages.chooseWorkStatus)),
    address: addressSchema(t),
    postAddress: object().when('isPostAddress', { is: true, then: () => addressSchema(t) }),
    email: string().email(t(ErrorMessages.incorrectEmail)).required(t(ErrorMessages.missingEmail)),
  });
};
