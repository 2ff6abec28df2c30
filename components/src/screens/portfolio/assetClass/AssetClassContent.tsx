/*
 * Shows one asset class: its picture with a ring for its weight, the box with its value, and the
 * list of its positions. AssetClassContent works out once whether the class is cash and passes
 * that on to Positions, while MarketValueChangeBox finds it out again from the id. A press on a
 * position hands the whole item to the purchase lots screen.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import type { AssetClass } from '@core/backend/reports/portfolio';
import { ASSET_CLASS_ID_CASH } from '@core/constants/assetClasses';
import { getAssetClassImageById } from '@core/constants/assetClassPictures';
import { ROUTE_PURCHASE_LOTS } from '@core/constants/PortfolioRoutes';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { formatPercentageTwoDecimal } from '@core/helpers/formatPercentages';
import { translateText } from '@core/language/translation';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { MarketValueChangeBox } from '../MarketValueChangeBox';
import { positionName } from '../positionName';
import { ImageWithPercentage } from './ImageWithPercentage';
import { PurchaseLotRow } from './PurchaseLotRow';

/** The value box lies over the picture; that of cash is lower. */
const OVERLAP = 56;
/**
 * Belongs together with ringBottom in ImageWithPercentage. The ring ends 79 above the lower edge
 * of the picture, or 51 for cash, so 79 - 56 and 51 - 28 both leave 23 between it and the box.
 */
const CASH_OVERLAP = 28;

/**
 * The ring needs the weights of all classes, which come from the portfolio in appStore; without
 * one it gets an empty list and still the weight of this class. The negative margin is what pulls
 * the box up over the picture.
 */
export const AssetClassContent = observer(function AssetClassContent({
  assetClass,
}: {
  assetClass: AssetClass;
}) {
  const isCash = assetClass.id === ASSET_CLASS_ID_CASH;
  return (
    <>
      <ImageWithPercentage
        title={translateText(assetClass.name)}
        image={getAssetClassImageById(assetClass.id)}
        weights={appStore.portfolio?.assetClasses.map(({ percentageOfTotal }) => percentageOfTotal) ?? []}
        weight={assetClass.percentageOfTotal}
        imageSize={isCash ? 'largeWithLessBottomSpacing' : 'large'}
      />
      <PaddingHorizontal style={{ marginTop: isCash ? -CASH_OVERLAP : -OVERLAP }}>
        <MarketValueChangeBox {...assetClass} />
        <Positions assetClass={assetClass} isCash={isCash} />
      </PaddingHorizontal>
    </>
  );
});

const Positions = observer(function Positions({
  assetClass,
  isCash,
}: {
  assetClass: AssetClass;
  isCash: boolean;
}) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // A row opens only with a ticker, because the next screen loads by it, and never for cash. The
  // parameter must keep the name assetClassItem, under which PurchaseLotsScreen looks for it. Rows
  // are keyed by their place, since a ticker may be absent. A missing share is formatted as 0.
  return (
    <View style={styles.positions}>
      <FlexRow style={styles.heading}>
        <TextDefault type="t5">{t('security').toUpperCase()}</TextDefault>
        <TextDefault type="t5">%</TextDefault>
      </FlexRow>
      {assetClass.items.map((item, index) => (
        <UiTouchable
          key={index}
          disabled={isCash || !item.ticker}
          onPress={() => navigate(ROUTE_PURCHASE_LOTS, { assetClassItem: item })}
        >
          <PurchaseLotRow
            title={positionName(item)}
            text={formatCurrency(item.marketValue)}
            numberOnLeft={item.marketValueChangePercent}
            numberOnRight={formatPercentageTwoDecimal(item.sharePercentage || 0)}
          />
        </UiTouchable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  positions: { marginBottom: 30 },
  heading: { justifyContent: 'space-between', marginTop: Spacing.S32, marginBottom: Spacing.S8 },
});
