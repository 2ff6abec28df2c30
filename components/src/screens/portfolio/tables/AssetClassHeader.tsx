/*
 * Shows a touchable box with the picture, name, weight and value of one asset class and navigates
 * to that class when pressed. The class comes from the caller, while the weights of all classes
 * come from appStore, and `observer` redraws the box when those change.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { TouchableShrink } from '@components/kit/touchables';
import type { AssetClass } from '@core/backend/reports/portfolio';
import { getAssetClassWideImageById } from '@core/constants/assetClassPictures';
import { translateText } from '@core/language/translation';
import { useAssetClassDetailRoute } from '@core/navigation/flowStart';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { AssetDetailBox } from '../AssetDetailBox';

/** On a phone the picture of a class stands above its table and leads to the class. */
export const AssetClassHeader = observer(function AssetClassHeader({
  assetClass,
}: {
  assetClass: AssetClass;
}) {
  // Draws the name again when the language changes.
  useTranslation();
  const { navigateApp } = useNavigation();
  // Route and parameters are worked out while drawing, as hooks must not be called inside the
  // press handler.
  const { routeName, params } = useAssetClassDetailRoute(assetClass);
  // Until appStore holds a portfolio, the list of weights is empty and the box shows the class
  // with its own weight alone.
  return (
    <TouchableShrink onPress={() => navigateApp(routeName, params)}>
      <AssetDetailBox
        boxType="special"
        title={translateText(assetClass.name)}
        image={getAssetClassWideImageById(assetClass.id)}
        weights={appStore.portfolio?.assetClasses.map(({ percentageOfTotal }) => percentageOfTotal) ?? []}
        weight={assetClass.percentageOfTotal}
        marketValue={assetClass.marketValue}
        marketValueChangePercentage={assetClass.marketValueChangePercent}
      />
    </TouchableShrink>
  );
});
