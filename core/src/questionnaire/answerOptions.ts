import type { TextKey } from '@core/language/translation';

/** One choice of a list. The value goes to the back end as it stands. */
export interface AnswerOption {
  label: TextKey;
  value: string;
}

export const YES_NO_OPTIONS: readonly AnswerOption[] = [
  { label: 'yes', value: 'Yes' },
  { label: 'no', value: 'No' },
];

/** How well a person knows a product. */
export const ProductKnowledgeOption = {
  DoesNotKnow: 'DoesNotKnow',
  Knows: 'Knows',
  HasInvested: 'HasInvested',
} as const;
