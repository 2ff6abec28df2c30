/*
 * Checks where a question leads once it is answered, and that leaving it cancels the move. Each
 * case draws the screen with both possible next routes, runs its steps in order, lets the fake
 * clock pass the delay, and compares the routes left open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openRoutes, renderStep } from '@components/screens/app/renderStep';
import type { Customer } from '@core/backend/customer/customer';
import '@core/language/translation';
import { NavigationService } from '@core/navigation/navigationService';
import { YES_NO_OPTIONS } from '@core/questionnaire/answerOptions';
import {
  QUESTION_HAS_MONTHLY_FOREIGN_MONEY_TRANSFERS as NEXT_AFTER_NO,
  QUESTION_HAS_MONTHLY_MONEY_TRANSFER_FINLAND as QUESTION,
  QUESTION_MONTHLY_INCOMING_MONEY_WITHIN_FINLAND as NEXT_AFTER_YES,
} from '@core/questionnaire/questionIds';
import { appStore } from '@core/stores/appStore';
import { OptionQuestionScreen } from './OptionQuestionScreen';

const optionQuestion = {
  id: QUESTION,
  question: 'questions.hasMonthlyMoneyTransfer.question',
  options: YES_NO_OPTIONS,
} as const;

/**
 * Returns a function, because the table of cases is built before anything is drawn. The radio is
 * looked up only when the step runs.
 */
const answer = (text: string) => () => fireEvent.press(screen.getByRole('radio', { name: text }));
const goBack = () => act(NavigationService.goBack);

beforeEach(() => {
  jest.useFakeTimers();
  appStore.setCustomer({ customerId: 1 } as Customer);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['by its answer', [answer('Ei')], ['First', 'Step', NEXT_AFTER_NO]],
  ['by the answer chosen last', [answer('Ei'), answer('Kyllä')], ['First', 'Step', NEXT_AFTER_YES]],
  ['nowhere once it is left', [answer('Ei'), goBack], ['First']],
])('a question leads on %s', (_, steps, expected) => {
  renderStep(<OptionQuestionScreen optionQuestion={optionQuestion} />, NEXT_AFTER_NO, NEXT_AFTER_YES);
  // No time passes between the steps, so a second answer or a step back falls within the delay of
  // the first answer.
  steps.forEach((step) => step());
  // 1000 ms is well past the 200 ms the screen waits. With two answers both timers fire here, yet
  // the next route is expected once.
  act(() => jest.advanceTimersByTime(1000));
  expect(openRoutes()).toEqual(expected);
});
