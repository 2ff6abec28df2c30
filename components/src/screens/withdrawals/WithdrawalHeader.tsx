/*
 * Shows what the withdrawal is taken from, as a picture with a card of figures. The managed
 * portfolio needs only its market value from the store. A fund is first loaded by the store's
 * fundId, and the customer's position is then looked up by the ticker of the loaded fund. Both
 * ways fill the same frame, whose children become the rows of the card.
 */
import { observer } from 'mobx-react-lite';
import { Children, type PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Box } from '@components/kit/boxes';
import { LabelValueWithPadding } from '@components/kit/labelValues';
import { HeaderImage } from '@components/kit/layoutPieces';
import { ColorFormattedPercentage } from '@components/kit/numbers';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { fundRedemptionDateFormattedByFund } from '@components/screens/funds/redemptionDate';
import { useFund } from '@components/screens/funds/useFund';
import type { Fund } from '@core/backend/funds/fund';
import { ASSET_CLASS_ID_STOCKS } from '@core/constants/assetClasses';
import { getAssetClassImageById, getFundImageSource } from '@core/constants/assetClassPictures';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import { appStore } from '@core/stores/appStore';
import { isFundSale } from './withdrawal';

/**
 * The rows come as children. Children.toArray drops null and false, so a row left out by its
 * condition leaves neither a gap nor a stray border, and the index then gives a top border to
 * every row but the first.
 */
interface DefaultHeaderProps {
  title: string;
  imageSource: ImageSourcePropType;
}

/** A picture, and a card of rows over its lower edge. */
const DefaultHeader = ({ title, imageSource, children }: PropsWithChildren<DefaultHeaderProps>) => (
  <>
    <HeaderImage imageSize="small" title={title} imageSource={imageSource} />
    <View style={styles.place}>
      <Box style={styles.card}>
        {Children.toArray(children).map((row, index) => (
          <View key={index} style={index > 0 && SharedStyles.topBorder}>
            {row}
          </View>
        ))}
      </Box>
    </View>
  </>
);

const DigiWithdrawalHeader = observer(function DigiWithdrawalHeader() {
  const { t } = useTranslation();
  return (
    <DefaultHeader
      title={t('app.your-portfolio')}
      imageSource={getAssetClassImageById(ASSET_CLASS_ID_STOCKS)}
    >
      <LabelValueWithPadding
        label={t('netWorth')}
        value={formatCurrency(appStore.discreationaryPortfolioMarketValue)}
      />
    </DefaultHeader>
  );
});

/**
 * Without a position in the fund nothing is drawn, not even the picture, while the form below
 * stays usable.
 */
const FundPosition = observer(function FundPosition({ fund }: { fund: Fund }) {
  const { t } = useTranslation();
  // The search is limited to the consultative portfolio, as it is where the form's limit and the
  // number of units to sell are read.
  const position = appStore.getAssetClassItemByTickerFirst(fund.ticker, 'consultative');
  if (!position) return null;
  const { marketValue, marketValueChangePercent } = position;
  const redemptionFee = fund.fundFeeInformation?.redemptionFee;
  // The double negation matters: a bare 0 before && would survive as a child, and React Native
  // can't render a number outside a text. A zero change or fee therefore gets no row. The last
  // label is translated with an empty date and trimmed, because the date stands in the value
  // column.
  return (
    <DefaultHeader title={fund.name} imageSource={getFundImageSource(fund)}>
      <LabelValueWithPadding label={t('netWorth')} value={formatCurrency(marketValue)} />
      {!!marketValueChangePercent && (
        <LabelValueWithPadding
          label={t('change')}
          valueComponent={<ColorFormattedPercentage value={marketValueChangePercent} />}
        />
      )}
      {!!redemptionFee && (
        <LabelValueWithPadding label={t('fund.redemptionfee')} value={formatFundProfit(redemptionFee)} />
      )}
      <LabelValueWithPadding
        label={t('withdraw.assingment-will-be-done', { date: '' }).trimEnd()}
        value={fundRedemptionDateFormattedByFund(fund)}
      />
    </DefaultHeader>
  );
});

const FundWithdrawalHeader = observer(function FundWithdrawalHeader() {
  const { fundId } = appStore;
  // Hooks must run in the same order on every render, so this one comes before the return for a
  // missing fundId and is given undefined in that case.
  const { fund, error, notFound, retry } = useFund(fundId || undefined);
  if (!fundId) return null;
  if (error || notFound) return <ErrorWithRetry onRetry={retry} />;
  // With neither an error nor a fund the load is still under way, so the indicator keeps the place
  // of the header.
  return fund ? (
    <FundPosition fund={fund} />
  ) : (
    <LoadingIndicator type="inline" style={{ marginVertical: Spacing.S56 }} />
  );
});

/** What the money is taken from. */
export const WithdrawalHeader = observer(() =>
  isFundSale() ? <FundWithdrawalHeader /> : <DigiWithdrawalHeader />,
);

/**
 * The negative margin pulls the card up over the picture. On a wide screen the card stops at 448
 * and is centred by the view around it.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', marginHorizontal: Spacing.S24, marginBottom: Spacing.S16 },
  card: { width: '100%', maxWidth: 448, marginTop: -29 },
});
