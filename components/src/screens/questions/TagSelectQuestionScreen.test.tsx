/*
 * Walks through the first question on product knowledge in the contract mode: tick one product, go
 * on to the explanation of funds, confirm the knowledge there, come back and go on again. It
 * checks that the confirmed products are ticked and that the second pass leads to part two.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openRoutes, renderStep } from '@components/screens/app/renderStep';
import type { Customer } from '@core/backend/customer/customer';
import '@core/language/translation';
import { ROUTE_CONTRACT_FUND_EXPLANATION } from '@core/constants/ContractRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { productKnowledgeTags } from '@core/questionnaire/productKnowledge';
import { QUESTION_PRODUCT_KNOWLEDGE_PART_TWO } from '@core/questionnaire/questionIds';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { TagSelectQuestionScreen } from './TagSelectQuestionScreen';

const question = {
  id: 'productKnowledgePartOne',
  question: 'questions.productKnowledge.title-part1',
  tags: productKnowledgeTags,
} as const;

/**
 * The clock is faked, so whatever waits on a timer after the press has to be moved on by hand,
 * within act.
 */
function goOn() {
  fireEvent.press(screen.getByRole('button', { name: 'Seuraava' }));
  act(() => jest.advanceTimersByTime(1000));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The store is filled before the first drawing, because the question and its routing read from it.
test('whoever comes back from the explanation of funds finds the knowledge that they have confirmed', () => {
  appStore.setCustomer({ customerId: 1 } as Customer);
  appStore.openConsultative = true;
  questionStore.questionMode = 'contract';
  renderStep(
    <TagSelectQuestionScreen question={question} />,
    ROUTE_CONTRACT_FUND_EXPLANATION,
    QUESTION_PRODUCT_KNOWLEDGE_PART_TWO,
  );
  fireEvent.press(screen.getByRole('checkbox', { name: 'Rahamarkkinarahastot' }));
  goOn();
  expect(openRoutes()).toEqual(['First', 'Step', ROUTE_CONTRACT_FUND_EXPLANATION]);

  // Stands for the confirmation on the explanation screen, which is not drawn here. Four boxes are
  // ticked afterwards, though only one was pressed.
  act(() => questionStore.setFundKnowledge());
  act(NavigationService.goBack);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(4);
  goOn();
  expect(openRoutes()).toEqual(['First', 'Step', QUESTION_PRODUCT_KNOWLEDGE_PART_TWO]);
});
