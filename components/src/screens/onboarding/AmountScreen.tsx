import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { Spacer } from '@components/kit/layoutPieces';
import { QuestionContainer } from '@components/kit/questionContainer';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { openNextQuestion } from '@components/screens/questions/openNextQuestion';
import { Colors } from '@core/constants/Colors';
import { ROUTE_QUESTION_AMOUNT } from '@core/constants/QuestionRoutes';
import { questionStore } from '@core/stores/questionStore';
import { InitialInvestmentSlider, MonthlyInvestmentSlider } from './investmentSliders';

/** Below this, money stays in cash. */
export const SMALLEST_PLAN = 1000;

export function AmountScreen() {
  const { t } = useTranslation();
  return (
    <>
      <QuestionContainer withNextButton withKeyboardAwareScroll>
        <AmountContent />
      </QuestionContainer>
      <ButtonAbsolute title={t('button.next')} onPress={() => openNextQuestion(ROUTE_QUESTION_AMOUNT)} />
    </>
  );
}

const AmountContent = observer(function AmountContent() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('questions.how-much-invest-title')}</Title>
      <InitialInvestmentSlider />
      {questionStore.initialInvestment < SMALLEST_PLAN && (
        <Paragraph color={Colors.error} style={{ marginTop: Spacing.S24 }}>
          {t('invest.invest-remark')}
        </Paragraph>
      )}
      <Spacer />
      <MonthlyInvestmentSlider />
      <Spacer />
      <Paragraph>{t('questions.amount-invest-text')}</Paragraph>
    </>
  );
});
