/*
 * Draws the portfolio charts from canned data, without a back end. Pressing a name runs `show`,
 * which converts that example's replies with the app's own functions and writes the results to the
 * shared `appStore`. The gallery observes the store and redraws from it, so the examples take the
 * same path as real replies. Real customers' shapes and made-up edge cases stand in one table,
 * `examples`, and are treated alike.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AssetDetailBox } from '@components/screens/portfolio/AssetDetailBox';
import { PortfolioChartBox } from '@components/screens/portfolio/chart/PortfolioChartBox';
import { PortfolioPie } from '@components/screens/portfolio/PortfolioPie';
import { cannedPositionsByCustomer } from '@core/backend/reports/cannedPortfolios';
import { positionsReply } from '@core/backend/reports/cannedPositions';
import { reportingPortfoliosOf } from '@core/backend/reports/cannedReportingPortfolios';
import { yieldHistoryReply } from '@core/backend/reports/cannedSeries';
import { cannedYieldHistory } from '@core/backend/reports/cannedYieldHistories';
import { toPortfolio } from '@core/backend/reports/portfolio';
import type { PositionReply } from '@core/backend/reports/positionsReply';
import { toYieldHistory, type YieldHistoryReply } from '@core/backend/reports/yieldHistory';
import { getAssetClassWideImageById } from '@core/constants/assetClassPictures';
import { translateText, translation } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { largePositions, largeSeries } from '../demo-backend/data/largeCustomer';

/**
 * Replies in the form the back end gives them, before conversion. Without a `history`, `show`
 * falls back to an empty series.
 */
interface Example {
  positions: PositionReply[];
  history?: YieldHistoryReply;
}

/**
 * The edge cases that are about the series borrow the first canned customer's positions, so the
 * series is what differs between them.
 */
const [somePositions] = Object.values(cannedPositionsByCustomer);

/** Series at the edges of what a chart must be able to show. */
const edges: Record<string, Example> = {
  large: { positions: largePositions, history: yieldHistoryReply(largeSeries) },
  'two points': { positions: somePositions, history: yieldHistoryReply(withValues(100, 101.3)) },
  'nothing this year': { positions: somePositions, history: yieldHistoryReply(largeSeries.slice(0, 300)) },
  'one point this year': {
    positions: somePositions,
    history: yieldHistoryReply([...largeSeries.slice(0, 300), ...largeSeries.slice(-1)]),
  },
  flat: { positions: somePositions, history: yieldHistoryReply(withValues(104, 104, 104, 104)) },
};

/**
 * Puts the given values on the last dates of the large series: `withValues(100, 101.3)` gives its
 * last two dates with those values. Needs at least one value, as `slice(-0)` would take the whole
 * series, and no more values than the series has points. Being a function declaration, it can be
 * called by `edges` above it.
 */
function withValues(...values: number[]) {
  const points = largeSeries.slice(-values.length);
  return points.map(({ date }, index) => ({ date, value: values[index] }));
}

/**
 * The edge cases are spread last, so one of them would replace a customer with the same key.
 */
const examples: Record<string, Example> = {
  ...Object.fromEntries(
    Object.entries(cannedPositionsByCustomer).map(([id, positions]) => [
      id,
      { positions, history: cannedYieldHistory(id) },
    ]),
  ),
  ...edges,
};

/**
 * `name` must be a key of `examples`. All three parts of the store are replaced together, or a
 * chart could mix one example's portfolio with another's history.
 */
function show(name: string) {
  const { positions, history } = examples[name];
  appStore.setPortfolio(toPortfolio(positionsReply(positions, history?.twrTimeSerie ?? [])));
  appStore.yieldHistory = toYieldHistory(history ?? {});
  appStore.reportingPortfolioList = reportingPortfoliosOf(name);
}

/** The charts of each canned customer, and of series at the edges. */
export const ChartGallery = observer(function ChartGallery() {
  // Only marks the chosen name in bold. It is undefined until the first press, while the charts
  // show whatever the store already holds.
  const [open, setOpen] = useState<string>();
  // Read during render, so that `observer` redraws the gallery when `show` sets another portfolio.
  const { portfolio } = appStore;
  return (
    <View style={styles.page}>
      <View style={styles.names}>
        {Object.keys(examples).map((name) => (
          <Choice key={name} name={name} isOpen={name === open} onPress={() => (show(name), setOpen(name))} />
        ))}
        {['fi', 'sv'].map((language) => (
          <Choice key={language} name={language} onPress={() => void translation.changeLanguage(language)} />
        ))}
      </View>
      <PortfolioChartBox />
      {portfolio && <PortfolioPie portfolio={portfolio} />}
      {portfolio?.assetClasses.map(
        ({ id, name, marketValue, percentageOfTotal, marketValueChangePercent }) => (
          <AssetDetailBox
            key={id}
            title={translateText(name)}
            image={getAssetClassWideImageById(id)}
            weights={portfolio.assetClasses.map((assetClass) => assetClass.percentageOfTotal)}
            weight={percentageOfTotal}
            marketValue={marketValue}
            marketValueChangePercentage={marketValueChangePercent}
          />
        ),
      )}
    </View>
  );
});

interface ChoiceProps {
  name: string;
  /**
   * Left out for the languages, whose names are therefore never bold.
   */
  isOpen?: boolean;
  onPress: () => void;
}

const Choice = ({ name, isOpen, onPress }: ChoiceProps) => (
  <Pressable role="button" onPress={onPress}>
    <Text style={isOpen && styles.open}>{name}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { padding: 20, gap: 24 },
  names: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  open: { fontWeight: 'bold' },
});
