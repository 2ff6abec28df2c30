/*
 * Shows a short text for each of three kinds of funds that the question store does not count as
 * known, and lets the customer confirm them with one button. Confirming records the knowledge in
 * the store and then moves the questionnaire on from the first part of the product knowledge
 * question.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { ButtonAbsolute } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { Paragraph, Title, Title3 } from '@components/kit/text';
import { openNextQuestion } from '@components/screens/questions/openNextQuestion';
import type { TextKey } from '@core/language/translation';
import { QUESTION_PRODUCT_KNOWLEDGE_PART_ONE } from '@core/questionnaire/questionIds';
import { questionStore } from '@core/stores/questionStore';

/** Explains the kinds of funds that the customer does not know. Nobody invests in them before they do. */
export function FundExplanationScreen() {
  const { t } = useTranslation();
  const confirm = () => {
    // The knowledge is recorded before the next question opens, so that whatever follows finds it
    // in the store.
    questionStore.setFundKnowledge();
    Analytics.event('Contract', 'Fund explanation');
    openNextQuestion(QUESTION_PRODUCT_KNOWLEDGE_PART_ONE);
  };
  return (
    <>
      <QuestionContainer withNextButton>
        <FundExplanationContent />
      </QuestionContainer>
      <ButtonAbsolute title={t('button.yes-i-know')} onPress={confirm} />
    </>
  );
}

/**
 * Reads the store while it renders, so it is an observer of its own; the screen around it is none
 * and would not redraw. Someone who knows equities and fixed income but not combination funds sees
 * only the last of the three texts, between the introduction and the closing question.
 */
const FundExplanationContent = observer(function FundExplanationContent() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('questions.productKnowledge.title')}</Title>
      <Paragraph>{t('questions.productKnowledge.fund-explanation')}</Paragraph>
      {!questionStore.knowsEquities() && (
        <ExplanationItem
          title="questions.productKnowledge.equity-explanation-title"
          text="questions.productKnowledge.equity-explanation-description"
        />
      )}
      {!questionStore.knowsFixedIncome() && (
        <ExplanationItem
          title="questions.productKnowledge.fixed-income-title"
          text="questions.productKnowledge.fixed-income-description"
        />
      )}
      {!questionStore.knowsCombinationFunds() && (
        <ExplanationItem
          title="questions.productKnowledge.combination-fund-title"
          text="questions.productKnowledge.combination-fund-description"
        />
      )}
      <Paragraph>{t('questions.productKnowledge.are-you-knowledged')}</Paragraph>
    </>
  );
});

/**
 * Takes translation keys instead of finished texts, so a key outside TextKey does not compile.
 */
function ExplanationItem({ title, text }: { title: TextKey; text: TextKey }) {
  const { t } = useTranslation();
  return (
    <>
      <Title3>{t(title)}</Title3>
      <Paragraph>{t(text)}</Paragraph>
    </>
  );
}
