/*
 * Checks the shared `questionStore`: reset, investment years, ageing answers, product knowledge
 * and saving. The tests work on the one exported instance, so its saved state is loaded once up
 * front and it is reset before each test. `loadedInfo` supplies a customer and answers converted
 * from back-end data, and tests write them straight into the store in an action.
 */
import { addDays } from 'date-fns/addDays';
import { runInAction } from 'mobx';
import { toCustomerBasicInfo } from '@core/backend/customer/basicInfo';
import { keyValueStorage } from '@core/platform/keyValueStorage';
import {
  QuestionStoreInternal,
  questionStore,
  questionStoreLoaded,
  rehydrateQuestionStore,
} from './questionStore';

const loadedInfo = () =>
  toCustomerBasicInfo({
    customer: { customerId: 7, fullName: 'Aino Lehto', ssnBic: '010180-123A' },
    basicInfo: { knowledgeEquities: 'Knows', knowledgeCommodities: 'HasInvested' },
  });

/**
 * Gives the ticked values in the order of the tags, or undefined when the question has no answer.
 */
const selectedIn = (part: 'productKnowledgePartOne' | 'productKnowledgePartTwo') =>
  questionStore.getAnswer(part)?.flatMap((tag) => (tag.selected ? [tag.value] : []));

// Loading has to finish first, as saved state that came in later could overwrite what a test has
// set.
beforeAll(() => questionStoreLoaded);
beforeEach(() => questionStore.reset());
afterEach(() => jest.useRealTimers());

test('a reset questionnaire is like a new one', () => {
  runInAction(() => {
    questionStore.customerMaybe = loadedInfo().customer;
    questionStore.age = 60;
    // Changes a nested array in place, which a reset of the plain fields alone would leave behind.
    questionStore.regulatoryQuestions.sourceOfFunds.push('sourceOfFundsGift');
  });
  questionStore.setAnswer('totalDebts', 'None');
  expect(questionStore.allowRestart).toBe(true);

  questionStore.reset();
  // JSON leaves functions out, so the two stores are compared by their data.
  expect(JSON.stringify(questionStore)).toBe(JSON.stringify(new QuestionStoreInternal()));
  expect(questionStore.allowRestart).toBe(false);
});

// At 54 there are 65 - 54 = 11 years left. From 55 on the minimum of 10 years holds, so 70 ends at
// 80.
test.each([
  [54, 11, 65],
  [55, 10, 65],
  [70, 10, 80],
])('at %p the money is invested for %p years, until %p', (age, investmentTime, endAge) => {
  questionStore.setAge(age);
  expect(questionStore).toMatchObject({ investmentTime, endAge });
});

// The fill date is a day without a time and is read back as midnight. After 6 days the limit is 24
// March at 9, before the answer of 25 March; after 7 days it is 25 March at 9, and midnight of
// that day lies before it.
test('an answer grows old while the app stays open', () => {
  const morning = new Date(2024, 2, 25, 9);
  jest.useFakeTimers({ now: morning });
  questionStore.setAnswer('totalDebts', 'None');
  jest.setSystemTime(addDays(morning, 6));
  expect(questionStore.isOldFillDate).toBe(false);
  jest.setSystemTime(addDays(morning, 7));
  expect(questionStore.isOldFillDate).toBe(true);
});

describe('product knowledge', () => {
  test('what the back end has on record is added to what the person ticked', () => {
    runInAction(() => (questionStore.answers = loadedInfo().answers));
    questionStore.updateForcedKnowledge({ knowledgeEquities: 'HasInvested', knowledgeFixedIncome: 'Knows' });
    expect(selectedIn('productKnowledgePartOne')).toEqual([
      'knowledgeEquities',
      'knowledgeFixedIncome',
      'knowledgeCommodities',
    ]);
    // 'HasInvested' counts in both parts and 'Knows' only in the first, so fixed income is missing
    // here. Commodities were ticked by the loaded answers.
    expect(selectedIn('productKnowledgePartTwo')).toEqual(['knowledgeEquities', 'knowledgeCommodities']);
    // Commodities stay ticked but not forced, as they are not in the update.
    const forced = questionStore.answers.productKnowledgePartOne?.filter((tag) => tag.forced);
    expect(forced?.map((tag) => tag.value)).toEqual(['knowledgeEquities', 'knowledgeFixedIncome']);
  });

  test('half an answer is not touched', () => {
    const { productKnowledgePartOne } = loadedInfo().answers;
    // Only the first part is answered. The update must throw before it ticks anything there.
    runInAction(() => (questionStore.answers = { productKnowledgePartOne }));
    expect(() => questionStore.updateForcedKnowledge({ knowledgeFixedIncome: 'Knows' })).toThrow();
    expect(selectedIn('productKnowledgePartOne')).not.toContain('knowledgeFixedIncome');
  });

  test('funds can be learnt before the question is answered', () => {
    expect(questionStore.missingFundKnowledge()).toBe(true);
    questionStore.setFundKnowledge();
    expect(questionStore.missingFundKnowledge()).toBe(false);
  });
});

describe('saving', () => {
  const savedText = () => keyValueStorage.get('questionStore');

  test('a tag ticked in place is saved, a memory-only field is not', async () => {
    runInAction(() => (questionStore.answers = loadedInfo().answers));
    runInAction(() => (questionStore.answers.productKnowledgePartOne![0].selected = true));
    expect(JSON.parse((await savedText())!).answers.productKnowledgePartOne[0].selected).toBe(true);

    const writes = jest.spyOn(keyValueStorage, 'set');
    // The spy is set after the first save, so only a write caused by this field would count.
    runInAction(() => (questionStore.basicInfoLoaded = true));
    expect(writes).not.toHaveBeenCalled();
  });

  test('the customer comes back without the personal identity number', async () => {
    runInAction(() => (questionStore.customerMaybe = loadedInfo().customer));
    expect(questionStore.customer.identityNumber).toBe('010180-123A');
    expect(await savedText()).not.toContain('010180');

    // The text is read before the reset, which may itself be saved, and is then put back for the
    // reload to find.
    const text = (await savedText())!;
    questionStore.reset();
    await keyValueStorage.set('questionStore', text);
    await rehydrateQuestionStore();
    expect(questionStore.customer).toMatchObject({ fullName: 'Aino Lehto', identityNumber: '' });
  });
});
