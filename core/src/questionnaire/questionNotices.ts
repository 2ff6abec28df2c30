import { ProductKnowledgeOption } from './answerOptions';
import type { Answers } from './answers';
import {
  QUESTION_DISCRETIONARY_ASSET_MANAGEMENT_FAMILIARITY,
  QUESTION_ESG_ENVIRONMENT,
  QUESTION_ESG_HARMFUL_EMISSION_EFFECTS,
  QUESTION_ESG_SFDR,
  QUESTION_ESG_START,
  QUESTION_ILLIQUID_ASSETS_ALLOWED,
} from './questionIds';

const esgPreferences = [
  QUESTION_ESG_ENVIRONMENT,
  QUESTION_ESG_SFDR,
  QUESTION_ESG_HARMFUL_EMISSION_EFFECTS,
] as const;

export const isImpactChosen = (answers: Answers) => answers.portfolioType === 'impact';

// What a question's screen shows beside the options, by the question's id and the answers given.

export const showAssetManagementInfo = (id: string, answers: Answers) =>
  id === QUESTION_DISCRETIONARY_ASSET_MANAGEMENT_FAMILIARITY &&
  answers[id] === ProductKnowledgeOption.DoesNotKnow;

export const showLiquidityInfo = (id: string, answers: Answers) =>
  id === QUESTION_ILLIQUID_ASSETS_ALLOWED && answers[id] === 'None' && isImpactChosen(answers);

export const showEsgInfoPdfLink = (id: string) => id === QUESTION_ESG_START;

/** No portfolio on offer meets the highest demands. */
export const DisplayEsgWarning = (id: string, answers: Answers) =>
  esgPreferences.some((preference) => preference === id && answers[preference] === 'VeryImportant');
