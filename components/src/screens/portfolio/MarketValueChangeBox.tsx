/*
 * Shows the worth of an asset class in a box, with up to two further lines for its change, in
 * currency and in percent. The id alone decides whether it is cash, and cash keeps only the first
 * line. Both figures of change are optional on screen: one that is undefined leaves its line out.
 */
import { useTranslation } from 'react-i18next';
import { Box } from '@components/kit/boxes';
import { LabelValueWithPadding } from '@components/kit/labelValues';
import { ColorFormattedPercentage } from '@components/kit/numbers';
import { SharedStyles } from '@components/kit/tokens';
import type { AssetClass } from '@core/backend/reports/portfolio';
import { ASSET_CLASS_ID_CASH } from '@core/constants/assetClasses';
import { formatCurrency } from '@core/helpers/formatNumbers';

/**
 * The caller may leave out the change in currency. The id must come along, since it is what
 * suppresses the lines of change for cash.
 */
type MarketValueChangeBoxProps = Pick<AssetClass, 'id' | 'marketValue' | 'marketValueChangePercent'> &
  Partial<Pick<AssetClass, 'marketValueChange'>>;

/** The value of an asset class and how it has changed. Cash does not change by itself. */
export function MarketValueChangeBox({
  id,
  marketValue,
  marketValueChange,
  marketValueChangePercent,
}: MarketValueChangeBoxProps) {
  const { t } = useTranslation();
  const isCash = id === ASSET_CLASS_ID_CASH;
  // The test is for undefined, so a change of 0 still gets its line. A class with a change of 0
  // and no percentage shows two lines.
  return (
    <Box>
      <LabelValueWithPadding label={t('impact.value')} value={formatCurrency(marketValue)} />
      {!isCash && marketValueChange !== undefined && (
        <LabelValueWithPadding
          label={t('portfolio.change-euro')}
          value={formatCurrency(marketValueChange)}
          containerStyle={SharedStyles.topBorder}
        />
      )}
      {!isCash && marketValueChangePercent !== undefined && (
        <LabelValueWithPadding
          label={t('portfolio.change-percent')}
          valueComponent={<ColorFormattedPercentage value={marketValueChangePercent} />}
          containerStyle={SharedStyles.topBorder}
        />
      )}
    </Box>
  );
}
