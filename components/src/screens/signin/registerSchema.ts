import type { TFunction } from 'i18next';
import { boolean } from 'yup';
import { signinValidationSchema } from './signInSchema';

const accepted = (message: string) => boolean().required(message).oneOf([true], message);

/** A person who may choose the e-mail is new and has to give four consents. */
export function getRegisterSchema(emailEditable: boolean, t: TFunction) {
  const schema = signinValidationSchema(t);
  if (!emailEditable) return schema;
  return schema.shape({
    termsAccepted: accepted(t('validation.need-to-accept')),
    privacyAccepted: accepted(t('validation.privacy-accept')),
    infoCorrect: accepted(t('validation.info-verified')),
    primaryReporting: accepted(t('validation.primary-reporting-verified')),
  });
}
