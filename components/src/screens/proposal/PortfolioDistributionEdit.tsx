/*
 * Draws the distribution of a proposal at the risk level held in questionStore: one ring, or a
 * comparison with what the customer has now, then a row for each group and a RiskSelector. The
 * component keeps no level of its own. A press in RiskSelector writes to questionStore, and
 * because this component is an observer it renders again with the groups of the new level. Only
 * the open or closed state of the rows is local.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacer } from '@components/kit/layoutPieces';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import { questionStore } from '@core/stores/questionStore';
import { ComparePies } from './ComparePies';
import { DistributionRow } from './DistributionRow';
import { PercentagePieAsset } from './PercentagePieAsset';
import { RiskInfoButton } from './RiskInfoButton';
import { RiskSelector } from './RiskSelector';
import { selectedPortfolioDistribution } from './selectedPortfolioDistribution';

interface PortfolioDistributionEditProps {
  /** With at least one distribution. */
  investmentProposal: InvestmentProposal;
  /** Leaves out the choice of a risk level: the distribution is shown only. */
  hideRiskLevel?: boolean;
  /** Leaves out what the customer has now. */
  singlePie?: boolean;
  /**
   * Takes away the button above the rings only; RiskSelector brings one of its own.
   */
  hideRiskInfo?: boolean;
  /** Leaves out the securities of the groups. */
  hideItems?: boolean;
  /** Inside the ring. */
  title?: string;
}

/**
 * RiskLevelCell rounds the end of the strip at the same number, so the two have to change
 * together.
 */
const HIGHEST_RISK_LEVEL = 10;

/**
 * Builds an entry for every level from 1 to 10, whether or not the proposal has a distribution for
 * it, so the strip has no gaps. With distributions for levels 3 to 10, levels 1 and 2 get an empty
 * identifier.
 */
const riskLevelsOf = ({ portfolioDistributions }: InvestmentProposal) =>
  Array.from({ length: HIGHEST_RISK_LEVEL }, (_, index) => {
    const riskLevel = index + 1;
    const distribution = portfolioDistributions.find((each) => each.riskLevel === riskLevel);
    return { riskLevel, strategyIdentifier: distribution?.strategyIdentifier ?? '' };
  });

/** How a proposal divides the money at the chosen risk level, and the choice of that level. */
export const PortfolioDistributionEdit = observer(function PortfolioDistributionEdit({
  investmentProposal,
  hideRiskLevel,
  singlePie,
  hideRiskInfo,
  hideItems,
  title,
}: PortfolioDistributionEditProps) {
  // Kept by group name rather than by distribution, so a group stays open when another level
  // brings a group of the same name. A name not yet pressed counts as closed, and its first press
  // stores true.
  const [showDetail, setShowDetail] = useState<Partial<Record<string, boolean>>>({});
  const { securities: groups } = selectedPortfolioDistribution(investmentProposal, questionStore.riskLevel);
  // One group with a current share is enough to compare. If all are 0, or there are no groups, the
  // single ring is drawn, and only that ring shows the title.
  const isCompared = !singlePie && groups.some(({ currentPercentage }) => currentPercentage !== 0);

  return (
    <View>
      {!hideRiskInfo && <RiskInfoButton />}
      {isCompared ? (
        <ComparePies
          currentPercentages={groups.map((group) => ({ ...group, percentage: group.currentPercentage }))}
          namePercentages={groups}
        />
      ) : (
        <View style={styles.pie}>
          <PercentagePieAsset assetClasses={groups} size={144} />
          {title !== undefined && (
            <View style={styles.middle}>
              <TextDefault style={styles.title}>{title}</TextDefault>
            </View>
          )}
        </View>
      )}
      {groups.map((group) => (
        <DistributionRow
          key={group.id}
          group={group}
          isCompared={isCompared}
          hideItems={hideItems}
          isOpen={showDetail[group.name] ?? false}
          onToggle={() => setShowDetail({ ...showDetail, [group.name]: !showDetail[group.name] })}
        />
      ))}
      {!hideRiskLevel && (
        <>
          <Spacer />
          <RiskSelector
            maximumValue={investmentProposal.maxRiskLevel}
            value={questionStore.riskLevel}
            suggestedValue={investmentProposal.riskLevel}
            riskLevels={riskLevelsOf(investmentProposal)}
            riskTolerance={investmentProposal.investmentProfile.riskTolerance}
          />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  pie: { alignSelf: 'center', marginBottom: Spacing.S24 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 12, letterSpacing: 0.2, textAlign: 'center' },
});
