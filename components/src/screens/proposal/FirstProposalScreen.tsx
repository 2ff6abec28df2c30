/*
 * Loads a first proposal and shows it with a button to the next question. The screen supplies the
 * frame and the button, while the content inside fetches the proposal and decides between an
 * error, a loading indicator and the proposal itself. As the button is passed down as a child, it
 * appears only once there is a proposal to go on from.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { ButtonAction } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Paragraph, Title } from '@components/kit/text';
import { openNextQuestion } from '@components/screens/questions/openNextQuestion';
import { ROUTE_QUESTION_FIRST_PROPOSAL } from '@core/constants/QuestionRoutes';
import { FirstProposalPieSection } from './FirstProposalPieSection';
import { ProposalParts } from './ProposalParts';
import { useFirstProposal } from './useInvestmentProposal';

/** Shows somebody who has answered little yet what a portfolio could be like. */
export function FirstProposalScreen() {
  const { t } = useTranslation();
  return (
    <QuestionContainer>
      <FirstProposalContent>
        <ButtonAction
          title={t('button.next')}
          onPress={() => openNextQuestion(ROUTE_QUESTION_FIRST_PROPOSAL)}
        />
      </FirstProposalContent>
    </QuestionContainer>
  );
}

const FirstProposalContent = observer(function FirstProposalContent({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const { investmentProposal, error, retry } = useFirstProposal();
  // The error is looked at first: a failed request may leave no proposal either, and would then
  // look like endless loading.
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (!investmentProposal) return <LoadingIndicator />;
  return (
    <>
      <Title>{t('questions.proposal.title')}</Title>
      <Paragraph>{t('questions.proposal.description')}</Paragraph>
      <ProposalParts
        investmentProposal={investmentProposal}
        distribution={<FirstProposalPieSection investmentProposal={investmentProposal} />}
        currentScreen={ROUTE_QUESTION_FIRST_PROPOSAL}
      />
      {children}
    </>
  );
});
