/*
 * Stacks two titled boxes and the facts of the portfolio type, with the proposal handed down to
 * the forecast and the facts. ProposalParts reads nothing from questionStore itself. The pieces
 * below it that do, such as PortfolioTypeLabel, are observers and render again on their own when
 * the store changes.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { useLayout } from '@components/kit/layout';
import { Spacer } from '@components/kit/layoutPieces';
import { TextSmall } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import type { PlainRoute } from '@core/navigation/routeParams';
import { questionStore } from '@core/stores/questionStore';
import { FinanceChart } from './FinanceChart';
import { PortfolioTypeBox } from './PortfolioTypeBox';
import { portfolioTypeName } from './portfolioType';

interface ProposalPartsProps {
  /**
   * Comes ready made from the calling screen, which thereby decides how the distribution is shown
   * and whether it can be edited.
   */
  investmentProposal: InvestmentProposal;
  /** Of the money between asset classes. */
  distribution: ReactNode;
  /**
   * Passed on untouched to PortfolioTypeBox.
   */
  currentScreen?: PlainRoute;
}

/** What both proposals of a new customer show: distribution, forecast and facts. */
export function ProposalParts({ investmentProposal, distribution, currentScreen }: ProposalPartsProps) {
  const { t } = useTranslation();
  return (
    <>
      <ProposalBox title={t('portfolio.distribution')}>{distribution}</ProposalBox>
      <Spacer />
      <ProposalBox title={t('questions.proposal.forecast')}>
        <FinanceChart investmentProposal={investmentProposal} />
      </ProposalBox>
      <Spacer />
      <PortfolioTypeBox investmentProposal={investmentProposal} currentScreen={currentScreen} />
    </>
  );
}

/**
 * Puts the name of the chosen portfolio type to the right of each title, so both boxes name it in
 * the same way.
 */
const ProposalBox = ({ title, children }: { title: string; children: ReactNode }) => (
  <BoxWithPadding
    title={title}
    titleStyle={{ marginBottom: Spacing.S24 }}
    titleRightComponent={<PortfolioTypeLabel />}
  >
    {children}
  </BoxWithPadding>
);

/**
 * A component of its own so that a change of type renders this label again and not the whole box
 * with its chart. Without observer it would go on showing the old type.
 */
const PortfolioTypeLabel = observer(function PortfolioTypeLabel() {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  return (
    <TextSmall style={[styles.type, isSmall && styles.narrow]}>
      {t(portfolioTypeName(questionStore.portfolioType))}
    </TextSmall>
  );
});

/**
 * The label does not shrink beside a long title; on a small layout the maximum width makes it wrap
 * instead.
 */
const styles = StyleSheet.create({
  type: { flexShrink: 0, marginLeft: Spacing.S8, textAlign: 'right', textTransform: 'uppercase' },
  /** Leaves room for the longest word of a title. */
  narrow: { maxWidth: 84 },
});
