/*
 * Lists the asset classes of the stored portfolio as pressable boxes that lead to the detail
 * screen of the class. The list is an observer, so it is drawn again when the portfolio in the
 * store changes. It hands its links plain values, and these resolve their own route and title.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { TouchableShrink } from '@components/kit/touchables';
import { Spacing } from '@components/kit/tokens';
import { AssetDetailBox } from '@components/screens/portfolio/AssetDetailBox';
import type { AssetClass } from '@core/backend/reports/portfolio';
import { getAssetClassWideImageById } from '@core/constants/assetClassPictures';
import { translateText } from '@core/language/translation';
import { useAssetClassDetailRoute } from '@core/navigation/flowStart';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';

/** One picture box for each asset class, the largest first. */
export const AssetDetails = observer(function AssetDetails() {
  // Until a portfolio is loaded the list is empty and nothing is drawn.
  const assetClasses = appStore.portfolio?.assetClasses ?? [];
  // A box gets the shares of all classes besides its own. With shares of 60, 30 and 10 the second
  // box receives weights [60, 30, 10] and weight 30.
  const weights = assetClasses.map(({ percentageOfTotal }) => percentageOfTotal);
  return assetClasses.map((assetClass) => (
    <AssetClassLink key={assetClass.id} assetClass={assetClass} weights={weights} />
  ));
});

interface AssetClassLinkProps {
  assetClass: AssetClass;
  weights: number[];
}

/**
 * A component of its own because the route comes from a hook, and hooks may not be called in a
 * loop whose length changes with the portfolio.
 */
function AssetClassLink({ assetClass, weights }: AssetClassLinkProps) {
  // Draws the title again when the language changes.
  useTranslation();
  const { navigate } = useNavigation();
  const { routeName, params } = useAssetClassDetailRoute(assetClass);
  return (
    <TouchableShrink style={{ marginBottom: Spacing.S24 }} onPress={() => navigate(routeName, params)}>
      <AssetDetailBox
        title={translateText(assetClass.name)}
        image={getAssetClassWideImageById(assetClass.id)}
        weights={weights}
        weight={assetClass.percentageOfTotal}
        marketValue={assetClass.marketValue}
      />
    </TouchableShrink>
  );
}
