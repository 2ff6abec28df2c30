/*
 * Draws one level of a fund's holdings as a pie with a pressable row for each group beneath it.
 * The level decides whether the groups are asset classes or the categories of one class, and a
 * press hands the whole group to the caller, which keeps the selection.
 */
import { StyleSheet } from 'react-native';
import { Spacing } from '@components/kit/tokens';
import { PercentagePieAsset } from '@components/screens/proposal/PercentagePieAsset';
import { Row, type RowIcon } from './HoldingRow';
import { assetClassesOf, categoriesOf, type HoldingGroup, type PositionsData } from './holdings';

export type FilterLevel = 'assetClass' | 'category' | 'instrument';

interface FundDistibutionProps {
  filterLevel: FilterLevel;
  positionsData: PositionsData;
  /** Of the category level. */
  assetClassId?: string;
  onPress: (group: HoldingGroup) => void;
  Icon: RowIcon;
}

/** The asset classes of a fund, or the categories of one of them. */
export function FundDistibution({
  filterLevel,
  positionsData,
  assetClassId = '',
  onPress,
  Icon,
}: FundDistibutionProps) {
  // Single instruments have no groups to draw.
  if (filterLevel === 'instrument') return null;
  const groups =
    filterLevel === 'assetClass' ? assetClassesOf(positionsData) : categoriesOf(positionsData, assetClassId);
  // Slices, colours and rows come from the same sorted array, so their order agrees by index.
  return (
    <>
      <PercentagePieAsset
        size={192}
        assetClasses={groups.map(({ id, share }) => ({ id, percentage: share }))}
        colorScale={groups.map(({ color }) => color)}
        style={styles.pie}
      />
      {groups.map((group) => (
        <Row key={group.id} {...group} Icon={Icon} onPress={() => onPress(group)} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ pie: { alignSelf: 'center', marginVertical: Spacing.S24 } });
