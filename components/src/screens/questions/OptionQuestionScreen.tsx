/*
 * Joins a question to the store and to navigation. An answer is written to questionStore, checked
 * against the options, and after a short delay the next route is opened. In a contract update a
 * button leads on as well, entering at the same check, and a notice appears when nothing valid is
 * chosen.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { ErrorMessages } from '@components/kit/errorMessages';
import { QuestionContainer } from '@components/kit/questionContainer';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import type { Opening } from '@core/navigation/routeParams';
import type { OptionQuestion } from '@core/questionnaire/questionDefinition';
import { showLiquidityInfo } from '@core/questionnaire/questionNotices';
import { nextQuestionOrContractRoute } from '@core/questionnaire/questionRouting';
import { routingFlags } from '@core/questionnaire/routingFlags';
import { questionStore } from '@core/stores/questionStore';
import { OptionQuestionContent } from './OptionQuestionContent';
import { PinnedNotice, PinnedNoticeRoom } from './PinnedNotice';

/** The choice is seen before the next screen comes. */
const MOVE_AFTER_MS = 200;

/** Asks for one of several answers, and moves on by itself once one is given. */
export const OptionQuestionScreen = observer(function OptionQuestionScreen({
  optionQuestion,
}: {
  optionQuestion: OptionQuestion;
}) {
  const { t } = useTranslation();
  const steps = useFlowSteps();
  const [isAnswerMissing, setAnswerMissing] = useState(false);
  const { id, options } = optionQuestion;
  const { isContractUpdate } = questionStore;

  // The route is worked out when the timer fires, not when it is set. If "no" is followed by "yes"
  // within 200 ms, both timers therefore find the later answer. When there is no next route the
  // screen stays as it is.
  const openNext = (opening?: Opening) => {
    const next = nextQuestionOrContractRoute(id, { showRisk: routingFlags().showRisk });
    if (next) steps.open(next, opening);
  };

  const toNextScreen = (opening?: Opening) => {
    const answer = questionStore.getAnswer(id);
    // The stored value must be among this question's options. An unanswered question raises the
    // flag and starts no timer.
    if (!options.some(({ value }) => value === answer)) return setAnswerMissing(true);
    // Until then another answer may be chosen, which may lead elsewhere.
    setTimeout(openNext, MOVE_AFTER_MS, opening);
  };

  // The order matters: toNextScreen takes no answer but reads it back from the store, so setAnswer
  // has to come first.
  const onAnswer = (value: string) => {
    setAnswerMissing(false);
    questionStore.setAnswer(id, value);
    // Whoever is about to press the button here would press the next screen's.
    toNextScreen({ coversButton: isContractUpdate });
  };

  return (
    <>
      <QuestionContainer withNextButton={isContractUpdate}>
        <OptionQuestionContent question={optionQuestion} onAnswer={onAnswer} />
        {isAnswerMissing && <PinnedNoticeRoom />}
      </QuestionContainer>
      {isContractUpdate && !showLiquidityInfo(id, questionStore.answers) && (
        <ButtonAbsolute title={t('button.next')} onPress={toNextScreen} />
      )}
      {isContractUpdate && isAnswerMissing && (
        <PinnedNotice>{t(ErrorMessages.chooseAtLeastOne)}</PinnedNotice>
      )}
    </>
  );
});
