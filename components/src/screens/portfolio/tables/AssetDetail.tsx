/*
 * Shows the positions of one asset class under an optional title link and decides what a press
 * does. With `showAdvanced`, presses change the choices in `reportStore`, which then loads the
 * matching data; without it they navigate to another screen. The layout size decides separately
 * which of the two tables is drawn.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useLayout } from '@components/kit/layout';
import { Spacer } from '@components/kit/layoutPieces';
import { Title } from '@components/kit/text';
import { UiTouchable } from '@components/kit/touchables';
import type { AssetClass, AssetClassItem } from '@core/backend/reports/portfolio';
import { ASSET_CLASS_ID_CASH } from '@core/constants/assetClasses';
import { ROUTE_PURCHASE_LOTS } from '@core/constants/PortfolioRoutes';
import { translateText } from '@core/language/translation';
import { useAssetClassDetailRoute } from '@core/navigation/flowStart';
import { useNavigation } from '@core/navigation/navigationService';
import { isWeb } from '@core/platform/platformFlags';
import { reportStore } from '../store/reportStore';
import { AssetDetailAdvanced } from './AssetDetailAdvanced';
import { AssetDetailSimple } from './AssetDetailSimple';

export interface AssetDetailProps {
  assetClass: AssetClass;
  /** The title leads to the class. */
  linkTitle?: boolean;
  /**
   * Decides what presses do on any layout, but brings the advanced table only where the layout is
   * not small.
   */
  showAdvanced?: boolean;
}

/** Narrows the reports to a class; cash stands for everything. */
function chooseClass({ id }: AssetClass) {
  if (id === ASSET_CLASS_ID_CASH) {
    // This only clears the fields, so the index has to be fetched explicitly. In the other branch
    // `selectAssetClass` starts that load itself.
    reportStore.resetRestrictionFilters();
    void reportStore.fetchIndex();
  } else {
    reportStore.selectAssetClass(id);
    reportStore.setRestrictionOpen(true);
  }
}

function choosePosition({ id }: AssetClass, { assetCategoryId, ticker }: AssetClassItem) {
  // Outside the web a press on a position in advanced mode does nothing.
  if (!isWeb) return;
  // Sets all levels in one step, so the index is requested once and not once per level. For cash
  // the store drops the class but keeps category and position.
  reportStore.setRestrictionParameters({
    assetClass: id,
    selectedCategory: assetCategoryId,
    selectedPosition: ticker,
  });
}

export function AssetDetail({ assetClass, linkTitle, showAdvanced }: AssetDetailProps) {
  // Draws the name again when the language changes.
  useTranslation();
  const { isSmall } = useLayout();
  const { navigateApp } = useNavigation();
  const { routeName, params } = useAssetClassDetailRoute(assetClass);

  const openClass = () => (showAdvanced ? chooseClass(assetClass) : navigateApp(routeName, params));
  // The lots screen receives the whole item, whereas the store is given only its ids.
  const openPosition = (item: AssetClassItem) =>
    showAdvanced
      ? choosePosition(assetClass, item)
      : navigateApp(ROUTE_PURCHASE_LOTS, { assetClassItem: item });

  // Only the simple table is given `openPosition`; the advanced one receives just the class. Where
  // no title link is drawn, a spacer takes its place.
  return (
    <View>
      {linkTitle && !isSmall ? (
        <UiTouchable accessibilityRole="link" onPress={openClass}>
          <Title>{translateText(assetClass.name)}</Title>
        </UiTouchable>
      ) : (
        <Spacer />
      )}
      {showAdvanced && !isSmall ? (
        <AssetDetailAdvanced assetClass={assetClass} />
      ) : (
        <AssetDetailSimple assetClass={assetClass} onPress={openPosition} />
      )}
    </View>
  );
}
