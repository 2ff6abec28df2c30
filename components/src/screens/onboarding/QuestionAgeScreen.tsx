/*
 * Asks for the age with a slider that runs from 18 to 100 in whole years. Each change goes through
 * questionStore.setAge, and the two observers on this screen read the age back from the store, so
 * the written value follows the slider. The next button therefore passes no value on.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { LabelValueWithMargin } from '@components/kit/labelValues';
import { QuestionContainer } from '@components/kit/questionContainer';
import { UiSlider } from '@components/kit/sliders';
import { Paragraph, Title } from '@components/kit/text';
import { openNextQuestion } from '@components/screens/questions/openNextQuestion';
import { ROUTE_QUESTION_AGE } from '@core/constants/QuestionRoutes';
import { questionStore } from '@core/stores/questionStore';

/** Sets how long the money can be invested. */
export const QuestionAgeScreen = observer(function QuestionAgeScreen() {
  const { t } = useTranslation();
  // Reading the age during render is what makes this observer follow it: the spoken value of the
  // slider would otherwise stay at the first age.
  const { age } = questionStore;
  return (
    <>
      <QuestionContainer withNextButton>
        <QuestionAgeContent />
        <UiSlider
          aria-label={t('questions.your-age')}
          aria-valuetext={t('filter.years', { value: age })}
          min={18}
          max={100}
          step={1}
          initialValue={age}
          onChange={(value) => questionStore.setAge(value)}
        />
      </QuestionContainer>
      <ButtonAbsolute title={t('button.next')} onPress={() => openNextQuestion(ROUTE_QUESTION_AGE)} />
    </>
  );
});

/**
 * Reads the store itself instead of taking the age as a prop, so it needs its own observer to stay
 * up to date.
 */
const QuestionAgeContent = observer(function QuestionAgeContent() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('questions.age-title')}</Title>
      <Paragraph style={{ marginBottom: 0 }}>{t('questions.tell-your-age')}</Paragraph>
      <LabelValueWithMargin
        labelComponent="bold"
        label={t('questions.your-age')}
        value={t('filter.years', { value: questionStore.age })}
      />
    </>
  );
});
