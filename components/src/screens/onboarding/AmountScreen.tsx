/*
 * Lets a newcomer plan a starting and a monthly sum, then moves on to the next question. The
 * button hands over no values: the sliders write straight to questionStore, and the remark reads
 * the starting sum from there.
 */
import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { Spacer } from '@components/kit/layoutPieces';
import { QuestionContainer } from '@components/kit/questionContainer';
import { Paragraph, Title } from '@components/kit/text';
import { openNextQuestion } from '@components/screens/questions/openNextQuestion';
import { ROUTE_QUESTION_AMOUNT } from '@core/constants/QuestionRoutes';
import { InitialInvestmentSlider, MonthlyInvestmentSlider } from './investmentSliders';
import { SmallPlanRemark } from './SmallPlanRemark';

export function AmountScreen() {
  const { t } = useTranslation();
  return (
    <>
      <QuestionContainer withNextButton>
        <AmountContent />
      </QuestionContainer>
      <ButtonAbsolute title={t('button.next')} onPress={() => openNextQuestion(ROUTE_QUESTION_AMOUNT)} />
    </>
  );
}

/**
 * The remark stands right under the first slider because it depends on that sum alone: at 999 it
 * shows, at 1000 it is gone.
 */
function AmountContent() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('questions.how-much-invest-title')}</Title>
      <InitialInvestmentSlider />
      <SmallPlanRemark />
      <Spacer />
      <MonthlyInvestmentSlider />
      <Spacer />
      <Paragraph>{t('questions.amount-invest-text')}</Paragraph>
    </>
  );
}
