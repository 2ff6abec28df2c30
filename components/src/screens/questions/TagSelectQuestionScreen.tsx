/*
 * Joins useTagQuestion to its view: the hook gives the tags and handlers, the content shows them
 * and the button goes on. The hook reads questionStore while drawing, so without observer a tick
 * would be stored but not shown.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import type { TagQuestion } from '@core/questionnaire/questionDefinition';
import { TagSelectQuestionContent } from './TagSelectQuestionContent';
import { useTagQuestion } from './useTagQuestion';

/** Asks which of several products a person knows or has invested in. */
export const TagSelectQuestionScreen = observer(function TagSelectQuestionScreen({
  question,
}: {
  question: TagQuestion;
}) {
  const { t } = useTranslation();
  const { buttonTitle, onAnswer, ...answer } = useTagQuestion(question);
  return (
    <>
      <QuestionContainer withNextButton>
        <TagSelectQuestionContent question={question} {...answer} />
      </QuestionContainer>
      <ButtonAbsolute title={t(buttonTitle)} onPress={onAnswer} />
    </>
  );
});
