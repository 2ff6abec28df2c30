/*
 * Draws the asset classes of the proposed portfolio as a ring with a legend beside it. The
 * distribution for the risk level in the question store feeds both, so slices and rows share one
 * order, and both take their colours from `assetClassColor`. The layout decides on sizes, margins
 * and which of two row components shows a class.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { assetClassColor } from '@components/screens/portfolio/shares';
import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import type { SecurityGroup } from '@core/backend/customer/proposalSecurities';
import { Colors } from '@core/constants/Colors';
import { formatPercentageFull } from '@core/helpers/formatPercentages';
import { questionStore } from '@core/stores/questionStore';
import { PercentagePieAsset } from './PercentagePieAsset';
import { selectedPortfolioDistribution } from './selectedPortfolioDistribution';

/** How the proposed portfolio is divided between asset classes. */
export const FirstProposalPieSection = observer(function FirstProposalPieSection({
  investmentProposal,
}: {
  investmentProposal: InvestmentProposal;
}) {
  const { isSmall } = useLayout();
  // The risk level is read while the observer renders, so another level brings the ring and the
  // legend up to date together.
  const { securities: groups } = selectedPortfolioDistribution(investmentProposal, questionStore.riskLevel);
  // The ring is a ninth of its size thick: 117 gives 13 and 144 gives 16.
  const size = isSmall ? 117 : 144;
  // Both rows are declared outside the component and so keep their identity; made in here, they
  // would be mounted anew at every render.
  const PercentageRow = isSmall ? PercentageRowMobile : PercentageRowDesktop;
  return (
    <FlexRow style={[styles.section, !isSmall && { marginVertical: Spacing.S48 }]}>
      <PercentagePieAsset assetClasses={groups} size={size} borderWidth={size / 9} />
      <View style={[styles.legend, !isSmall && styles.besideLine]}>
        {groups.map((group) => (
          <PercentageRow key={group.id} {...group} />
        ))}
      </View>
    </FlexRow>
  );
});

const Dot = ({ id }: { id: string }) => (
  <View style={[styles.dot, { backgroundColor: assetClassColor(id) }]} />
);

/**
 * The ring rounds shares up to whole numbers, but the legend formats the number as it came.
 */
const share = (percentage: number) => `${formatPercentageFull(percentage)} %`;

function PercentageRowDesktop({ id, name, percentage }: SecurityGroup) {
  const { t } = useTranslation();
  return (
    <FlexRow style={styles.row}>
      <Dot id={id} />
      <TextDefault type="t2">{t(name)}</TextDefault>
      <TextDefault type="h6" style={{ marginLeft: Spacing.S8 }}>
        {share(percentage)}
      </TextDefault>
    </FlexRow>
  );
}

/**
 * Sets the name under the share rather than beside it, which keeps the legend narrow next to the
 * ring.
 */
function PercentageRowMobile({ id, name, percentage }: SecurityGroup) {
  const { t } = useTranslation();
  return (
    <View>
      <FlexRow style={styles.row}>
        <Dot id={id} />
        <TextDefault type="h7">{share(percentage)}</TextDefault>
      </FlexRow>
      <TextDefault type="t3">{t(name)}</TextDefault>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', justifyContent: 'center' },
  legend: { flexShrink: 1, marginLeft: Spacing.S24, rowGap: Spacing.S8 },
  besideLine: { paddingLeft: Spacing.S24, borderLeftWidth: 1, borderLeftColor: Colors.border },
  row: { alignItems: 'center' },
  dot: { width: 16, height: 6, borderRadius: 5, marginRight: 12 },
});
