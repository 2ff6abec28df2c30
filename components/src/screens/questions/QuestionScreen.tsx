import { useRoute } from '@react-navigation/native';
import { findQuestionById, isTagSelectQuestion } from '@core/questionnaire/questionCatalogue';
import { OptionQuestionScreen } from './OptionQuestionScreen';
import { TagSelectQuestionScreen } from './TagSelectQuestionScreen';

/** Asks the question of the catalogue whose id is the name of the route. */
export function QuestionScreen() {
  const question = findQuestionById(useRoute().name);
  return isTagSelectQuestion(question) ? (
    <TagSelectQuestionScreen question={question} />
  ) : (
    <OptionQuestionScreen optionQuestion={question} />
  );
}
