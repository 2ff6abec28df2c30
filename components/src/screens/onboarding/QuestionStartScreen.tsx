/*
 * Opens the way to becoming a customer: a greeting at least as tall as the window, with the
 * frequent questions below it. The start has to be loaded first, and the greeting is mounted only
 * when that has neither failed nor is still going on. Mounting it clears the old answers in
 * questionStore, and the next button clears the bank identification before the first question
 * opens. For testers the link under the button can restart the whole thing; for others it scrolls
 * down to the questions.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { pictures } from '@assets/pictures';
import { Analytics } from '@components/kit/analytics';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
import { ButtonAction, UiButton } from '@components/kit/buttons';
import { FlexRow } from '@components/kit/layout';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { UiScrollView } from '@components/kit/scrollViews';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Paragraph, TextMedium, TextWithBorder, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { findStartFaqs } from '@components/screens/faq/faqs';
import { openNextQuestion } from '@components/screens/questions/openNextQuestion';
import { BackToWelcomeButton } from '@components/screens/signin/BackToWelcomeButton';
import { getConfig } from '@core/config/config';
import { Colors } from '@core/constants/Colors';
import { ROUTE_QUESTION_START } from '@core/constants/QuestionRoutes';
import { changeLanguage, getChangeText } from '@core/language/language';
import { isWeb } from '@core/platform/platformFlags';
import { questionStore } from '@core/stores/questionStore';
import { FaqSection } from './FaqSection';
import { useStartOnboarding } from './useStartOnboarding';

/** Greets somebody who is about to become a customer. */
export function QuestionStartScreen() {
  // Loading is looked at before the error, so the loading view wins while both are set. Either one
  // takes the place of Greeting, and a Greeting that is mounted anew after that resets the answers
  // again.
  const { loading, error, retry, reset } = useStartOnboarding();
  if (loading) return <LoadingIndicator />;
  if (error) return <ErrorWithRetry onRetry={retry} />;
  return <Greeting onReset={reset} />;
}

/**
 * Clears tupasDone before the next question opens, so that an identification from an earlier round
 * does not count for this one. It is set again when the bank has identified the person.
 */
function startQuestions() {
  Analytics.event('Onboarding', 'Start next');
  questionStore.tupasDone = false;
  openNextQuestion(ROUTE_QUESTION_START);
}

/**
 * Observes questionStore because allowRestart may change while the greeting is shown, and the link
 * has to change with it.
 */
const Greeting = observer(function Greeting({ onReset }: { onReset: () => void }) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  // Needed only by the link, which scrolls to the end of the page, where the frequent questions
  // are.
  const scrollView = useRef<ScrollView>(null);
  // Whoever comes back from a later question keeps the answers: the greeting is still there.
  useEffect(() => questionStore.reset(), []);
  // Both conditions have to hold. The text and the action of the link hang on this one value, so
  // that "reset" is never written on a link that merely scrolls, or the other way round.
  const mayReset = getConfig().testMode && questionStore.allowRestart;

  return (
    <UiScrollView ref={scrollView} style={styles.page}>
      <BackgroundPicture source={pictures.manOnPath} style={[styles.greeting, { minHeight: height }]}>
        <BackToWelcomeButton color={Colors.white} />
        <PaddingHorizontal>
          <QuestionStartContent color={Colors.white} />
          <ButtonAction title={t('button.next')} onPress={startQuestions} containerStyle={styles.next} />
          <UiTouchable onPress={mayReset ? onReset : () => scrollView.current?.scrollToEnd()}>
            <TextMedium color={Colors.white} style={styles.link}>
              {mayReset ? t('questions.reset') : t('menu.faq')}
            </TextMedium>
          </UiTouchable>
        </PaddingHorizontal>
      </BackgroundPicture>
      <View style={styles.faq}>
        <FaqSection title={t('menu.faq')} items={findStartFaqs()} />
      </View>
    </UiScrollView>
  );
});

/**
 * The row with the step number and the language switch is for the web alone; phones start with the
 * title. The colour comes from outside because the texts lie on a picture.
 */
function QuestionStartContent({ color }: { color: string }) {
  const { t } = useTranslation();
  return (
    <>
      {isWeb && (
        <FlexRow style={styles.stepRow}>
          <View>
            <TextWithBorder color={color}>{t('questions.step-title', { step: 1 })}</TextWithBorder>
          </View>
          <UiButton type="secondaryplain" title={getChangeText()} onPress={() => changeLanguage()} />
        </FlexRow>
      )}
      <Title color={color} style={{ marginBottom: Spacing.S40 }}>
        {t('questions.step1.title')}
      </Title>
      <Paragraph color={color}>{t('questions.step1.text')}</Paragraph>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  greeting: { justifyContent: 'flex-end', paddingTop: Spacing.S64 },
  next: { marginBottom: 0 },
  link: { textAlign: 'center', marginTop: Spacing.S16, marginBottom: Spacing.S40 },
  stepRow: { justifyContent: 'space-between', alignItems: 'flex-start' },
  faq: {
    paddingHorizontal: Spacing.PADDING,
    paddingTop: Spacing.S48,
    paddingBottom: 80,
    backgroundColor: Colors.background,
  },
});
