import type { TFunction } from 'i18next';
import type { Portfolio } from '@core/backend/reports/portfolio';
import type { TextKey } from '@core/language/translation';
import type { QuestionStoreInternal } from '@core/stores/questionStore';
import type { AnswerOption } from './answerOptions';
import type { OptionQuestionId, TagAnswer, TagQuestionId } from './answers';

interface QuestionTexts {
  question: TextKey;
  help?: TextKey;
  /** Opened from the title. */
  questionInfo?: TextKey;
}

export interface OptionQuestion extends QuestionTexts {
  id: OptionQuestionId;
  options: readonly AnswerOption[];
  boxtext1?: TextKey;
  boxtext2?: TextKey;
  /** Words the title for this customer, in place of `question`. */
  questionFn?: (
    t: TFunction,
    questionnaire: Pick<QuestionStoreInternal, 'questionMode' | 'initialInvestment'>,
    portfolio?: Pick<Portfolio, 'marketValue'>,
  ) => string;
}

export interface TagQuestion extends QuestionTexts {
  id: TagQuestionId;
  tags: readonly TagAnswer[];
  /** Heads the forced tags. */
  forcedHelp?: TextKey;
  separeteForcedTags?: boolean;
  /** Offers only the products chosen in part one. */
  filterTagsAccordingPreviousAnswers?: boolean;
}

export type QuestionDefinition = OptionQuestion | TagQuestion;
