import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ButtonAbsolute } from '@components/kit/buttons';
import { ErrorMessages } from '@components/kit/errorMessages';
import { QuestionContainer } from '@components/kit/questionContainer';
import { TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { NavigationService } from '@core/navigation/navigationService';
import type { OptionQuestion } from '@core/questionnaire/questionDefinition';
import { showLiquidityInfo } from '@core/questionnaire/questionNotices';
import { nextQuestionOrContractRoute } from '@core/questionnaire/questionRouting';
import { routingFlags } from '@core/questionnaire/routingFlags';
import { questionStore } from '@core/stores/questionStore';
import { OptionQuestionContent } from './OptionQuestionContent';

/** The choice is seen before the next screen comes. */
const MOVE_AFTER_MS = 200;

/** Asks for one of several answers, and moves on by itself once one is given. */
export const OptionQuestionScreen = observer(function OptionQuestionScreen({
  optionQuestion,
}: {
  optionQuestion: OptionQuestion;
}) {
  const { t } = useTranslation();
  const [isAnswerMissing, setAnswerMissing] = useState(false);
  const { id, options } = optionQuestion;
  const isContractUpdate = questionStore.questionMode === 'contract';

  const toNextScreen = () => {
    const answer = questionStore.getAnswer(id);
    if (!options.some(({ value }) => value === answer)) return setAnswerMissing(true);
    const next = nextQuestionOrContractRoute(id, { showRisk: routingFlags().showRisk });
    if (next) setTimeout(() => NavigationService.navigate(next), MOVE_AFTER_MS);
  };

  const onAnswer = (value: string) => {
    setAnswerMissing(false);
    questionStore.setAnswer(id, value);
    toNextScreen();
  };

  return (
    <>
      <QuestionContainer withNextButton={isContractUpdate}>
        <OptionQuestionContent question={optionQuestion} onAnswer={onAnswer} />
      </QuestionContainer>
      {isContractUpdate && !showLiquidityInfo(id, questionStore.answers) && (
        <ButtonAbsolute title={t('button.next')} onPress={toNextScreen} />
      )}
      {isContractUpdate && isAnswerMissing && (
        <TextMedium role="alert" aria-live="polite" color={Colors.error} style={styles.missing}>
          {t(ErrorMessages.chooseAtLeastOne)}
        </TextMedium>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  missing: {
    position: 'absolute',
    bottom: 96,
    left: Spacing.S24,
    right: Spacing.S24,
    padding: 5,
    marginBottom: 19,
    textAlign: 'center',
    backgroundColor: Colors.background,
  },
});
