/*
 * Draws the body of a question with one answer: title, boxed texts, link, help, the radio group,
 * and the notices that follow from the answer. It keeps no state of its own. A press goes out
 * through onAnswer, the parent writes to questionStore, and the new choice comes back as a redraw,
 * because the component observes the store.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Box } from '@components/kit/boxes';
import { Spacer } from '@components/kit/layoutPieces';
import { BoxCheck } from '@components/kit/optionBoxes';
import { Paragraph, TextDefault, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { LiquidityInfo } from '@components/screens/liquidity/LiquidityInfo';
import { Colors } from '@core/constants/Colors';
import type { OptionQuestion } from '@core/questionnaire/questionDefinition';
import { QUESTION_ILLIQUID_ASSETS_ALLOWED } from '@core/questionnaire/questionIds';
import {
  showAssetManagementInfo,
  showEsgInfoPdfLink,
  showLiquidityInfo,
} from '@core/questionnaire/questionNotices';
import { ALL_ALLOWED } from '@core/questionnaire/questions/goalQuestions';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { AssetManagementInfo } from './AssetManagementInfo';
import { EsgPdfLink } from './EsgPdfLink';
import { TitleWithInfo } from './TitleWithInfo';

/**
 * Leaves ALL_ALLOWED out of the question about illiquid assets only, and only when hidesAllAllowed
 * is true. All other questions get their own array back. The filter builds a new array, so the
 * shared definition of the question stays whole. A customer who is missing, or whose
 * isDiscretionary is undefined, is not === false, so the option is hidden for them too.
 */
const getOptions = ({ id, options }: OptionQuestion, hidesAllAllowed: boolean) =>
  id === QUESTION_ILLIQUID_ASSETS_ALLOWED && hidesAllAllowed
    ? options.filter(({ value }) => value !== ALL_ALLOWED)
    : options;

interface OptionQuestionContentProps {
  question: OptionQuestion;
  /**
   * Gets the value of the pressed option, not its text. The radio group marks it only once it
   * stands in questionStore.answers under the question's id.
   */
  onAnswer: (value: string) => void;
}

export const OptionQuestionContent = observer(function OptionQuestionContent({
  question,
  onAnswer,
}: OptionQuestionContentProps) {
  const { t } = useTranslation();
  const { id, questionFn, questionInfo, boxtext1, boxtext2, help } = question;
  // Read during the render, so that MobX redraws the content when the answers or the kind of flow
  // change.
  const { answers, isContractUpdate } = questionStore;
  // A questionFn wins over the fixed key. It is given t and the stores, and what it returns is
  // shown as it is, while question.question is a key and still goes through t.
  const title = questionFn ? questionFn(t, questionStore, appStore.portfolio) : t(question.question);
  // Only who is known to have no managed portfolio may tie up everything.
  const mayTieUpAll = isContractUpdate && appStore.customerMaybe?.isDiscretionary === false;

  return (
    <>
      {questionInfo ? <TitleWithInfo infoText={questionInfo}>{title}</TitleWithInfo> : <Title>{title}</Title>}
      {[boxtext1, boxtext2].map(
        (text) =>
          text && (
            <Box key={text} style={styles.box}>
              <TextDefault>{t(text)}</TextDefault>
            </Box>
          ),
      )}
      {showEsgInfoPdfLink(id) && (
        <>
          <EsgPdfLink />
          <Spacer />
        </>
      )}
      {help && <Paragraph>{t(help)}</Paragraph>}
      <View role="radiogroup" aria-label={title}>
        {getOptions(question, !mayTieUpAll).map((option) => (
          <BoxCheck
            key={option.value}
            option={option}
            isSelected={answers[id] === option.value}
            onPress={onAnswer}
          />
        ))}
      </View>
      {showLiquidityInfo(id, answers) && <LiquidityInfo />}
      {showAssetManagementInfo(id, answers) && <AssetManagementInfo />}
    </>
  );
});

const styles = StyleSheet.create({
  box: { padding: Spacing.PADDING, marginBottom: 15, backgroundColor: Colors.backgroundPale },
});
