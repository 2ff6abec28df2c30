/*
 * Adds up the filtered profit rows and shows the sums in boxes. The category in profitStore
 * decides whether the rows are summed as income or as capital gains. The sums are worked out while
 * an observer renders, so they follow the filters.
 */
import type { TFunction } from 'i18next';
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { insertIf, removeLineBreaks } from '@components/kit/textHelpers';
import type { CapitalGainItem, ProfitItem } from '@core/backend/reports/profitReport';
import { Colors, getChangeColor } from '@core/constants/Colors';
import { withCents } from '../lists/reportField';
import { type SumBoxItem, SumBoxes } from '../lists/SumBoxes';
import { formatValueAndPrice } from './profitAmounts';
import { profitStore } from './profitStore';
import { capitalGainTotals, incomeTotals } from './profitTotals';

/**
 * A sum of exactly 0 marks its box as hidden: with gains of 120 and losses of 0, the box for
 * losses is left out.
 */
const sumBox = (title: string, total: number, color: string = Colors.text): SumBoxItem => ({
  title,
  value: withCents(total),
  color,
  hidden: total === 0,
});

/**
 * Also reads the store, so it has to be called during the render of an observer for the mid price
 * to follow the selection.
 */
function capitalGainBoxes(items: readonly CapitalGainItem[], t: TFunction): SumBoxItem[] {
  const { gains, losses, total, purchasePrice, sellPrice } = capitalGainTotals(items);
  return [
    sumBox(t('report.profit-total'), gains, getChangeColor(gains)),
    sumBox(t('report.loss-total'), losses, getChangeColor(losses)),
    sumBox(t('report.profit-loss'), total, getChangeColor(total)),
    // Prices of different securities have no mean.
    ...insertIf(profitStore.onlyOneInstrumentSelected, {
      title: t('report.mid-price'),
      value: formatValueAndPrice(purchasePrice, sellPrice, false),
      color: Colors.text,
      hidden: purchasePrice === 0 && sellPrice === 0,
    }),
  ];
}

/**
 * No colour is passed here, so these sums keep the text colour, unlike gains and losses.
 */
function incomeBoxes(items: readonly ProfitItem[], t: TFunction): SumBoxItem[] {
  const { gross, tax, net } = incomeTotals(items);
  return [
    sumBox(t('portfolio.total'), gross),
    sumBox(removeLineBreaks(t('report.withholding-tax')), tax),
    sumBox(t('report.net'), net),
  ];
}

/** The sums of all filtered rows, also of those not listed yet. */
export const TotalProfit = observer(function TotalProfit() {
  const { t } = useTranslation();
  const { filteredProfitItems, profitCategory } = profitStore;
  // Has to stay below useTranslation, since hooks must run on every render.
  if (filteredProfitItems.length === 0) return null;
  // The casts rely on the filtered rows all being of the chosen category, which the compiler does
  // not check.
  const items =
    profitCategory === 'Profit'
      ? incomeBoxes(filteredProfitItems as readonly ProfitItem[], t)
      : capitalGainBoxes(filteredProfitItems as readonly CapitalGainItem[], t);
  return <SumBoxes items={items} />;
});
