/*
 * Lists the asset classes of a portfolio and hands the remaining props unchanged to the detail of
 * each.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Portfolio } from '@core/backend/reports/portfolio';
import { AssetClassOrder } from '@core/constants/assetClasses';
import { AssetDetail, type AssetDetailProps } from './AssetDetail';

interface AssetDetailsProps extends Omit<AssetDetailProps, 'assetClass'> {
  portfolio: Portfolio;
  style?: StyleProp<ViewStyle>;
}

/** Everything that the customer owns, class by class. */
export function AssetDetails({ portfolio: { assetClasses }, style, ...props }: AssetDetailsProps) {
  // An id that `AssetClassOrder` lacks gets -1, and so sorts before the known ones.
  const placeOf = ({ id }: { id: string }) => AssetClassOrder.findIndex((known) => known === id);
  // Sorts a copy, because `sort` works in place and would reorder the portfolio's own array.
  const shown = props.showAdvanced ? [...assetClasses].sort((a, b) => placeOf(a) - placeOf(b)) : assetClasses;
  return (
    <View style={style}>
      {shown.map((assetClass) => (
        <AssetDetail key={assetClass.id} assetClass={assetClass} {...props} />
      ))}
    </View>
  );
}
