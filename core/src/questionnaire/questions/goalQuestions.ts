/*
 * Defines the questions on goal, horizon, reaction to losses, illiquid assets and the share
 * invested. The entries are data, except for one title that is worked out from the customer's
 * amounts. They are looked up by id, so the array does not reflect the order of asking: the share
 * stands last here, but comes before the loss questions in onboarding and after them in a contract
 * update.
 */
import { lossToleranceQuestion } from '../lossTolerance';
import type { QuestionDefinition } from '../questionDefinition';
import {
  QUESTION_ILLIQUID_ASSETS_ALLOWED,
  QUESTION_INVESTMENT_GOAL,
  QUESTION_INVESTMENT_HORIZONT,
  QUESTION_LOSS_TOLERANCE,
  QUESTION_LOSS_TOLERANCE_BEHAVIOR,
  QUESTION_SHARE_TO_VANTREL,
} from '../questionIds';

/**
 * Shared by the option below and by importers, so a comparison with the stored answer keeps
 * matching if the text changes.
 */
export const ALL_ALLOWED = 'AllAllowed';

/**
 * The `value` texts are what is stored as answers and compared elsewhere, whereas labels are only
 * text keys. `None` for illiquid assets, for example, keeps the customer on the screen if the
 * portfolio type is `impact`. Of the two loss questions, only the one on behaviour has a
 * `questionFn`; a planned sum of 5001 in onboarding makes its title name 50 000 and 40 000.
 */
export const goalQuestions: readonly QuestionDefinition[] = [
  {
    id: QUESTION_INVESTMENT_GOAL,
    question: 'questions.investmentGoal.question',
    questionInfo: 'questions.investmentGoal.question-info',
    options: [
      { value: 'MaximumGains', label: 'questions.investmentGoal.maximum-gains' },
      { value: 'GainsWithRisk', label: 'questions.investmentGoal.gains-with-risk' },
      { value: 'StableReturns', label: 'questions.investmentGoal.stable-returns' },
      { value: 'SafeguardFromLoss', label: 'questions.investmentGoal.safeguard-from-loss' },
    ],
  },
  {
    id: QUESTION_INVESTMENT_HORIZONT,
    question: 'questions.investmentHorizon.question',
    questionInfo: 'questions.investmentHorizon.question-info',
    options: [
      { value: 'PortfolioGrowth', label: 'questions.investmentHorizon.portfolio-growth' },
      { value: 'NothingSpecific', label: 'questions.investmentHorizon.nothing-specific' },
      { value: 'Trial', label: 'questions.investmentHorizon.trial' },
      { value: 'SellSoonToBuySomething', label: 'questions.investmentHorizon.sell-soon-to-buy-something' },
    ],
  },
  {
    id: QUESTION_LOSS_TOLERANCE,
    question: 'questions.lossTolerance.question',
    options: [
      { value: 'UnderstandsBusinessAsUsual', label: 'questions.lossTolerance.understand' },
      { value: 'WouldNotWorryAboutIt', label: 'questions.lossTolerance.no-worry' },
      { value: 'Nervous', label: 'questions.lossTolerance.nervous' },
      { value: 'LossOfSleep', label: 'questions.lossTolerance.loss-of-sleep' },
    ],
  },
  {
    id: QUESTION_LOSS_TOLERANCE_BEHAVIOR,
    question: 'questions.loss-tolerance-behaviour-question',
    questionFn: lossToleranceQuestion,
    options: [
      { value: 'InvestMore', label: 'questions.lossToleranceBehaviour.invest-more' },
      { value: 'Hold', label: 'questions.lossToleranceBehaviour.hold' },
      { value: 'SellSome', label: 'questions.lossToleranceBehaviour.sell-some' },
      { value: 'SellAll', label: 'questions.lossToleranceBehaviour.sell-all' },
      { value: 'NoIdeaWhatToDo', label: 'questions.lossToleranceBehaviour.no-idea' },
    ],
  },
  {
    id: QUESTION_ILLIQUID_ASSETS_ALLOWED,
    question: 'questions.illiquidAssetsAllowed.question',
    options: [
      { value: ALL_ALLOWED, label: 'questions.illiquidAssetsAllowed.all-allowed' },
      { value: 'SomeAllowed', label: 'questions.illiquidAssetsAllowed.some-allowed' },
      { value: 'None', label: 'questions.illiquidAssetsAllowed.none' },
    ],
  },
  {
    id: QUESTION_SHARE_TO_VANTREL,
    question: 'questions.shareTo.question',
    options: [
      { value: 'Majority', label: 'questions.shareTo.majority' },
      { value: 'LessThanHalf', label: 'questions.shareTo.less-than-half' },
      { value: 'MinorPart', label: 'questions.shareTo.minor-part' },
    ],
  },
];
