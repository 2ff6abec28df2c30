/*
 * Shows one security with its name, its yield chart, the buttons for the chart's scale and further
 * information. The index's time series goes into `useYieldChart`, which returns the scales on
 * offer, the data to draw and the setter that the buttons call. Small layouts put the information
 * and the historical returns below the chart in foldable parts; wide ones show only the
 * information, above the chart. The component is an observer, so it follows the store values it
 * reads.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Box } from '@components/kit/boxes';
import { useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import type { CombinedIndex } from '@core/backend/reports/combinedIndex';
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { isPrivateEquity } from '@core/constants/assetClasses';
import { appStore } from '@core/stores/appStore';
import { HistoryScaleButtons } from '../chart/HistoryScaleButtons';
import { toHistoricalChange } from '../store/keyFigures';
import { PortfolioChart } from '../chart/PortfolioChart';
import { positionName } from '../positionName';
import { getSecurityPdfUrl } from '../reportLinks';
import { useYieldChart } from '../chart/useYieldChart';
import { HistoricalChangeMobile } from './HistoricalChanges';
import { InfoRowDesktop, InfoRowMobile } from './InfoRows';

/**
 * The index and the security are required, so the caller renders this only once it has both. The
 * token may be missing, and then just the link to the document is left out.
 */
interface PurchaseLotChartProps {
  combinedIndex: CombinedIndex;
  assetClassItem: AssetClassItem;
  token?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * One shared array for an index without a series. A literal in the default would be a new array at
 * each render and would look like changed data to code that compares by reference.
 */
const noSeries: CombinedIndex['twrTimeSerie'] = [];

/** How a security has done, and where to read more about it. */
export const PurchaseLotChart = observer(function PurchaseLotChart({
  combinedIndex,
  assetClassItem,
  token,
  style,
}: PurchaseLotChartProps) {
  const { isSmall } = useLayout();
  const { twrTimeSerie = noSeries } = combinedIndex;
  const { setScale, offered, chart } = useYieldChart({ timeSerieItems: twrTimeSerie }, false);
  // The percentage belongs to the buttons' row, so it is taken out here and the chart gets the
  // rest.
  const { marketValueChangePercent, ...drawing } = chart;

  const { ticker = '', isSecurityDocumentAvailable, marketPrice, securityTypeId } = assetClassItem;
  // Needs both a token and a document. An empty token makes this falsy, and the link then
  // disappears instead of leading to an address that cannot open.
  const hasDocument = token && isSecurityDocumentAvailable;
  // Gathered once because the wide and the small row take the same props, which keeps the two
  // layouts from drifting apart.
  const info = {
    pdfUrl: hasDocument ? getSecurityPdfUrl(appStore.customerId, ticker, token) : undefined,
    marketPrice,
    privateEquity: isPrivateEquity(securityTypeId),
  };
  return (
    <Box style={style}>
      <PortfolioName name={positionName(assetClassItem)} />
      {!isSmall && <InfoRowDesktop {...info} />}
      <View style={styles.chartWithPicker}>
        <HistoryScaleButtons
          type="purchaselot"
          yearToDate={offered.showYearToDateFilter}
          sixMonth={offered.showSixMonthsFilter}
          pastMonth={offered.showPastMonthFilter}
          marketValueChangePercent={marketValueChangePercent}
          onChange={setScale}
        />
        <View style={styles.picker} />
        <PortfolioChart {...drawing} containerStyle={styles.chart} />
      </View>
      {isSmall && (
        <>
          <InfoRowMobile {...info} />
          <HistoricalChangeMobile historicalChanges={toHistoricalChange(combinedIndex)} />
        </>
      )}
    </Box>
  );
});

/**
 * Marked as a header for screen readers, which announce it as the heading of the security.
 */
export const PortfolioName = ({ name }: { name: string }) => (
  <TextDefault type="h4" accessibilityRole="header" style={styles.name}>
    {name}
  </TextDefault>
);

const styles = StyleSheet.create({
  name: {
    paddingHorizontal: Spacing.PADDING,
    paddingVertical: Spacing.S16,
    ...SharedStyles.bottomBorder,
  },
  chartWithPicker: { marginTop: Spacing.S4 },
  /** The room that the scale picker lies over, with as much below it as above. */
  picker: { height: Spacing.S56 + Spacing.S4, ...SharedStyles.bottomBorder },
  chart: { marginTop: Spacing.S16 },
});
