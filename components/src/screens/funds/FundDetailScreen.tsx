/*
 * Gets one fund by the id in the route and lays out its page, from the header picture down to the
 * document links. FundDetailContent chooses between error, indicator and page, so the parts below
 * it can count on having a fund. Much of the fund's data is optional, and sections without data
 * are left out, some by a check in FundPage and some by the part itself, as FundManagers does.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Box, BoxWithPadding } from '@components/kit/boxes';
import { ValueLabel } from '@components/kit/labelValues';
import { useLayout } from '@components/kit/layout';
import { HeaderImage } from '@components/kit/layoutPieces';
import { UiLink } from '@components/kit/links';
import { ColorFormattedPercentage } from '@components/kit/numbers';
import { ScreenWithBlur } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Paragraph, TextDefault, Title3 } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { AccountManagerSection } from '@components/screens/app/AccountManagerSection';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import type { Fund } from '@core/backend/funds/fund';
import { getFundImageSource } from '@core/constants/assetClassPictures';
import { formatDateFull } from '@core/helpers/formatDates';
import { appStore } from '@core/stores/appStore';
import { AssetClassDistribution } from './AssetClassDistribution';
import { BlockedCustomerWarning } from './BlockedCustomerWarning';
import { FundChart } from './FundChart';
import { FundFeeTable, FundPerformanceTable } from './fundTables';
import { fundTexts } from './fundTexts';
import { MobilePadding } from './MobilePadding';
import { useFund } from './useFund';

interface FundProps {
  fund: Fund;
}

const FundHeaderBox = observer(function FundHeaderBox({ fund }: FundProps) {
  const { t } = useTranslation();
  const { fundSubscription, isAvailableForSubscription } = fund;
  // Undefined when the fund has no summary. The label is drawn only for a change other than 0.
  const change = fund.fundPerformanceHistorySummary?.performance1Y;
  // A fund open for subscription says so and shows no date. Otherwise the next date is shown, or
  // hidden if there is none; formatDateFull is called even then, because props are worked out
  // before hidden takes effect.
  return (
    <Box style={styles.summary}>
      {!!change && (
        <ValueLabel
          label={`${t('graph.profit')} ${t('filter.year')}`}
          value={<ColorFormattedPercentage value={change} />}
          loading={appStore.loading}
        />
      )}
      {isAvailableForSubscription ? (
        <ValueLabel label={t('fund.markable')} value={t('immediately')} />
      ) : (
        <ValueLabel
          label={t('fund.next')}
          value={formatDateFull(fundSubscription)}
          hidden={!fundSubscription}
        />
      )}
    </Box>
  );
});

/**
 * A missing list counts as an empty one through the default, and then the title goes away too. The
 * title has the page's padding, while the managers are placed outside it.
 */
function FundManagers({ fund: { fundManagers = [] } }: FundProps) {
  const { t } = useTranslation();
  if (fundManagers.length === 0) return null;
  // An entry may be empty: its place then serves as the key and nothing is drawn for it.
  return (
    <>
      <MobilePadding>
        <Title3>{t('fund.managers-title')}</Title3>
      </MobilePadding>
      <View style={{ marginBottom: Spacing.S16 }}>
        {fundManagers.map((manager, place) => (
          <Fragment key={manager?.email ?? place}>
            {manager && <AccountManagerSection accountManager={manager} />}
          </Fragment>
        ))}
      </View>
    </>
  );
}

const FundPage = observer(function FundPage({ fund }: FundProps) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const { name, shortDescription, description } = fundTexts(fund);
  // The checks below turn these values into booleans with !! for a reason: a bare 0 from a length
  // or a risk level would be passed on as a child, and React Native does not allow text outside a
  // text component.
  const { riskLevel, marketValueTimeSeries, assetClassDistribution, documentLinks } = fund;
  // Each section carries its own bottom gap, so one that is left out leaves no hole behind. The
  // empty view at the end of the page uses it as the closing space.
  const gap = { marginBottom: isSmall ? Spacing.S40 : Spacing.S56 };
  return (
    <>
      <HeaderImage title={name ?? ''} imageSource={getFundImageSource(fund)} />
      <MobilePadding>
        <FundHeaderBox fund={fund} />
        <TextDefault type="h2" style={styles.heading}>
          {shortDescription}
        </TextDefault>
        <Paragraph>{description}</Paragraph>
        {!!riskLevel && (
          <Paragraph>{`${t('app.calculator.risklevel').toUpperCase()} ${riskLevel}/7`}</Paragraph>
        )}
        <BlockedCustomerWarning />
        {!!marketValueTimeSeries?.length && (
          <FundChart history={marketValueTimeSeries} containerStyle={gap} />
        )}
        <FundPerformanceTable {...fund} containerStyle={gap} />
        {!!assetClassDistribution?.length && (
          <View style={gap}>
            <Title3>{t('fund.distribution-title')}</Title3>
            <BoxWithPadding>
              <AssetClassDistribution namePercentages={assetClassDistribution} />
            </BoxWithPadding>
          </View>
        )}
        <FundFeeTable fund={fund} containerStyle={gap} />
      </MobilePadding>
      <FundManagers fund={fund} />
      <MobilePadding>
        {documentLinks?.map(({ title, url }) => (
          <UiLink key={title} text={title} url={url} style={{ marginBottom: Spacing.S8 }} />
        ))}
        <View style={gap} />
      </MobilePadding>
    </>
  );
});

function FundDetailContent({ fundId }: { fundId: string }) {
  // The error is looked at first, so it replaces the page even if a fund is at hand. A fund that
  // was not found gets the same view with a retry. With neither a fund nor an error, the indicator
  // is shown.
  const { fund, error, notFound, retry } = useFund(fundId);
  if (error || notFound) return <ErrorWithRetry onRetry={retry} />;
  // The key remounts the page for another fund, so state such as the scale chosen in the chart
  // starts over.
  return fund ? <FundPage key={fund.ticker} fund={fund} /> : <LoadingIndicator />;
}

/** Everything about one fund. */
export const FundDetailScreen = ({ route: { params } }: StackScreenProps<{ id: string }>) => (
  <ScreenWithBlur>
    <FundDetailContent fundId={params?.id ?? ''} />
  </ScreenWithBlur>
);

/**
 * The negative margin pulls the summary box 28 up, over the lower edge of the header picture.
 */
const styles = StyleSheet.create({
  summary: { marginTop: -28, marginBottom: Spacing.S24 },
  heading: { marginTop: Spacing.S40, marginBottom: Spacing.S24 },
});
