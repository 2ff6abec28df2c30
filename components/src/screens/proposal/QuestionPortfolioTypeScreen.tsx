/*
 * Loads a preliminary proposal and lets the person pick one of two portfolio cards, storing the
 * pick as an answer in questionStore. The screen owns the next button, which waits for
 * appStore.contentLoaded, while QuestionPortfolioTypeContent owns loading, failure and the default
 * answer. Cards reads the choice back from the store, so a press travels through the store and
 * returns as the selected mark.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '@components/kit/analytics';
import { ButtonAbsolute, UiButton } from '@components/kit/buttons';
import { useLayout } from '@components/kit/layout';
import { QuestionContainer } from '@components/kit/questionContainer';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { TextDefault, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { PreliminaryProposal } from '@core/backend/customer/investmentProposal';
import { ROUTE_QUESTION_ETF_COMPARISON, ROUTE_QUESTION_PORTFOLIO_TYPE } from '@core/constants/QuestionRoutes';
import { formatCo2Kilos } from '@core/helpers/formatImpact';
import { NavigationService } from '@core/navigation/navigationService';
import { QUESTION_PORTFOLIO_TYPE } from '@core/questionnaire/questionIds';
import { nextQuestionRoute } from '@core/questionnaire/questionRouting';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { type PortfolioType, portfolioTypeName } from './portfolioType';
import { PortfolioTypeCard } from './PortfolioTypeCard';
import { usePreliminaryProposal } from './usePreliminaryProposal';

/** Has a new customer choose between the two portfolios. */
export const QuestionPortfolioTypeScreen = observer(function QuestionPortfolioTypeScreen() {
  const { t } = useTranslation();
  // Before what the content loads can have come.
  useEffect(() => {
    // React runs the effects of children before those of their parent. A flag raised at once in an
    // effect of the content would be lowered again here, so it has to be raised later, when a load
    // has finished.
    appStore.contentLoaded = false;
  }, []);

  // The way back to a waiting proposal goes before the usual order of questions.
  const toNextScreen = () => {
    // A proposal that sent the person here shows the other portfolio now.
    const next = questionStore.proposalScreen ?? nextQuestionRoute(ROUTE_QUESTION_PORTFOLIO_TYPE);
    // Without a next route the press does nothing.
    if (next) NavigationService.navigate(next);
  };
  return (
    <>
      <QuestionContainer withNextButton>
        <QuestionPortfolioTypeContent />
      </QuestionContainer>
      {appStore.contentLoaded && <ButtonAbsolute title={t('button.next')} onPress={toNextScreen} />}
    </>
  );
});

function QuestionPortfolioTypeContent() {
  const { t } = useTranslation();
  const { preliminaryProposal, error, retry } = usePreliminaryProposal();
  useEffect(() => {
    // Sets the default only where no answer is stored, so somebody who comes back keeps an earlier
    // choice. The effect stands before the early returns, as hooks must, and so runs even while
    // the proposal is loading or has failed.
    if (!questionStore.getAnswer(QUESTION_PORTFOLIO_TYPE)) choose('impact');
  }, []);

  // Tested before the missing proposal, so that a failed load offers a retry instead of an endless
  // indicator.
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (!preliminaryProposal) return <LoadingIndicator />;
  return (
    <>
      <Title>{t('questions.portfolios.title')}</Title>
      <TextDefault type="t2" style={{ marginBottom: Spacing.S40 }}>
        {t('questions.portfolios.description')}
      </TextDefault>
      <Cards {...preliminaryProposal} />
      <UiButton
        type="primaryplain"
        title={t('questions.portfolios.compare')}
        onPress={() => NavigationService.navigate(ROUTE_QUESTION_ETF_COMPARISON)}
        containerStyle={styles.compare}
      />
    </>
  );
}

/**
 * Shared by the default and the cards. It sends no analytics event, so the default is not counted
 * as a selection.
 */
const choose = (type: PortfolioType) => questionStore.setAnswer(QUESTION_PORTFOLIO_TYPE, type);

/**
 * An observer, because the content around it is not: only the cards render again after a press.
 */
const Cards = observer(function Cards({ impactEtfDistribution, impactShare }: PreliminaryProposal) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  // Worked out for the impact portfolio alone; the ETF card has a fixed zero.
  const kilos = questionStore.getCo2Compensation(impactEtfDistribution.expectedReturn, impactShare);
  // What both cards have in common, so that they differ only in their texts and figures.
  const cardOf = (type: PortfolioType) => ({
    portfolioType: type,
    title: t(portfolioTypeName(type)),
    selected: questionStore.portfolioType === type,
    // Pressing the card already selected sends the event again and stores the same answer.
    onPress: () => {
      Analytics.event('Onboarding', 'Select portfolio', type);
      choose(type);
    },
  });
  return (
    <View
      role="radiogroup"
      aria-label={t('questions.portfolios.title')}
      style={isSmall ? styles.stacked : styles.sideBySide}
    >
      <PortfolioTypeCard
        {...cardOf('impact')}
        text={t('questions.portfolios.impact-description')}
        co2={formatCo2Kilos(kilos)}
        goals="6 SDG"
      />
      <PortfolioTypeCard
        {...cardOf('etf')}
        text={t('questions.portfolios.etf-description')}
        co2="0 t"
        goals="0"
      />
    </View>
  );
});

/**
 * The row relies on each card taking flex: 1 on a wide layout to share the width equally.
 */
const styles = StyleSheet.create({
  stacked: { rowGap: Spacing.S24, marginBottom: Spacing.S24 },
  sideBySide: { flexDirection: 'row', columnGap: Spacing.S16, marginBottom: Spacing.S16 },
  compare: { alignItems: 'center', marginBottom: Spacing.S64 },
});
