import type { TFunction } from 'i18next';
import { array } from 'yup';
import { ErrorMessages } from '@components/kit/errorMessages';

/** A list that must not stay empty. */
export const atLeastOne = (t: TFunction) =>
  array().required(t(ErrorMessages.required)).min(1, t(ErrorMessages.required));

export const OTHER = 'Other';

/** The free text counts only while "other" is ticked. */
export const otherText = (chosen: readonly string[], text: string) => (chosen.includes(OTHER) ? text : '');
