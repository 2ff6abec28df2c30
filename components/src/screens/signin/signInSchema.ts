/*
 * Builds the yup schemas for the sign-in forms, taking the translator as an argument so that
 * messages are looked up when a schema is built, not when the module loads.
 */
import type { TFunction } from 'i18next';
import { object, string } from 'yup';

const PASSWORD_LENGTH = 10;

const email = (t: TFunction) =>
  string().email(t('validation.email-incorrect')).required(t('validation.email-missing'));

const password = (t: TFunction) =>
  string().min(PASSWORD_LENGTH, t('validation.password-short')).required(t('validation.password-missing'));

export const emailValidationSchema = (t: TFunction) => object({ email: email(t) });

export const signinValidationSchema = (t: TFunction) => object({ email: email(t), password: password(t) });
