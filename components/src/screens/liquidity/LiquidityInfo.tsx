/*
 * Warns that an impact portfolio ties up part of the money, illustrates it with a pie and offers a
 * button to accept. Accepting changes the stored answer and then moves on in the questionnaire, in
 * that order.
 */
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { WarningContainer } from '@components/kit/borderContainers';
import { UiButton } from '@components/kit/buttons';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { openNextQuestion } from '@components/screens/questions/openNextQuestion';
import { QUESTION_ILLIQUID_ASSETS_ALLOWED } from '@core/questionnaire/questionIds';
import { routingFlags } from '@core/questionnaire/routingFlags';
import { questionStore } from '@core/stores/questionStore';
import { LiquidityPieContainer } from './LiquidityPieContainer';

/**
 * A fixed example for the pie, not worked out from the customer's answers.
 */
const TYPICAL_IMPACT_SHARE = 20;

/** An impact portfolio always ties up a part. Whoever refused that can allow it here and go on. */
export function LiquidityInfo() {
  const { t } = useTranslation();
  const accept = () => {
    Analytics.event('Onboarding', 'LiquidityInfo', 'Allow');
    // Has to come before the next line: routingFlags() is called after the answer is stored, so
    // whatever it reads from the store is already up to date.
    questionStore.setAnswer(QUESTION_ILLIQUID_ASSETS_ALLOWED, 'SomeAllowed');
    // Goes on from the question whose answer has just been set, not from a question of this
    // notice's own.
    openNextQuestion(QUESTION_ILLIQUID_ASSETS_ALLOWED, routingFlags());
  };
  return (
    <WarningContainer>
      <TextDefault type="h5" accessibilityRole="header" style={{ marginBottom: Spacing.S16 }}>
        {t('withdraw.impact-withdraw-notification')}
      </TextDefault>
      <TextDefault>{t('questions.liquidity-info-text1')}</TextDefault>
      <LiquidityPieContainer impactShare={TYPICAL_IMPACT_SHARE} />
      <TextDefault>{t('questions.liquidity-info-text2')}</TextDefault>
      <TextDefault type="h5" style={{ marginTop: Spacing.S16, marginBottom: Spacing.S32 }}>
        {t('questions.liquidity-info-text3')}
      </TextDefault>
      <UiButton title={t('button.accept')} onPress={accept} />
    </WarningContainer>
  );
}
