/*
 * Lets the user drill into a fund: asset classes first, then the categories of one class, then the
 * instruments of one category. The two selections held here decide which level is drawn, and the
 * child views change them through their press handlers.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { IconChevronDown, IconChevronRight } from '@components/icons/ChevronIcons';
import { BoxWithPadding } from '@components/kit/boxes';
import type { Fund } from '@core/backend/funds/fund';
import { formatDateWithoutLeadingZeros } from '@core/helpers/formatDates';
import { FundDistibution } from './FundDistibution';
import { type HoldingGroup, hasHoldings } from './holdings';
import { InstrumentDistribution } from './InstrumentDistribution';

interface FundPieProps {
  fund: Fund;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What a fund holds, from its asset classes down to single instruments. */
export function FundPie({ fund: { positionsData, holdingsDate }, containerStyle }: FundPieProps) {
  const { t } = useTranslation();
  // Neither set means the class level, this one alone the category level. A category can only be
  // picked once a class is set.
  const [assetClass, setAssetClass] = useState<HoldingGroup>();
  const [category, setCategory] = useState<HoldingGroup>();
  // Stands after the hooks, which React needs to run in the same order on each render.
  if (!hasHoldings(positionsData)) return null;

  const title = t('portfolio.fund-distribution');
  const date = holdingsDate && formatDateWithoutLeadingZeros(holdingsDate);
  // Clears both selections, so closing the instruments leads straight back to the asset classes,
  // not to the categories.
  const close = () => {
    setAssetClass(undefined);
    setCategory(undefined);
  };
  return (
    <BoxWithPadding title={date ? `${title} ${date}` : title} style={containerStyle}>
      {category ? (
        <InstrumentDistribution
          category={category}
          color={category.color}
          positionsData={positionsData}
          onPress={close}
        />
      ) : (
        <FundDistibution
          filterLevel={assetClass ? 'category' : 'assetClass'}
          assetClassId={assetClass?.id}
          positionsData={positionsData}
          Icon={assetClass ? IconChevronDown : IconChevronRight}
          onPress={assetClass ? setCategory : setAssetClass}
        />
      )}
    </BoxWithPadding>
  );
}
