/*
 * Draws the small figures of a fund: its return over one year and the day from which it can be
 * subscribed to. FundFoot decides which of them there is data for and sets them side by side in a
 * strip. The yearly figure can also be used by itself.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconArrowDownSlim, IconArrowUpSlim } from '@components/icons/ArrowIcons';
import { FlexRow } from '@components/kit/layout';
import { ColorFormattedPercentage } from '@components/kit/numbers';
import { TextDefault } from '@components/kit/text';
import { FontSize, Spacing } from '@components/kit/tokens';
import type { Fund } from '@core/backend/funds/fund';
import { Colors } from '@core/constants/Colors';
import { formatDateFull } from '@core/helpers/formatDates';

interface FundProps {
  fund: Fund;
}

/** The return over one year; nothing while there is none. */
export function FundYearFigure({ fund }: FundProps) {
  const { t } = useTranslation();
  const change = fund.fundPerformanceHistorySummary?.performance1Y;
  // Zero is falsy, so a return of exactly 0 is treated like a missing one. That leaves the arrow
  // two cases: up for 1.5, down for -1.5.
  if (!change) return null;
  return (
    <FlexRow style={styles.figure}>
      <TextDefault type="t5">{t('filter.year')}</TextDefault>
      <ColorFormattedPercentage value={change} style={styles.value} />
      {change > 0 ? <IconArrowUpSlim /> : <IconArrowDownSlim />}
    </FlexRow>
  );
}

/**
 * Availability wins over the date: a fund that can be subscribed to now says so, even though it
 * has a date.
 */
function FundSubscriptionDate({ fund: { fundSubscription, isAvailableForSubscription } }: FundProps) {
  const { t } = useTranslation();
  return (
    <FlexRow style={styles.column}>
      <TextDefault type="t5">{t('invest.fund-investable')}</TextDefault>
      <TextDefault type="t5" color={Colors.primary} style={styles.subscription}>
        {isAvailableForSubscription ? t('immediately') : formatDateFull(fundSubscription)}
      </TextDefault>
    </FlexRow>
  );
}

/**
 * The height is set by the caller, while the width is shared by the columns.
 */
interface FundFootProps extends FundProps {
  height: number;
  hideSubscription?: boolean;
}

/** The strip at the foot of a fund's card, where there is a figure for it. */
export function FundFoot({ fund, height, hideSubscription }: FundFootProps) {
  // The date must exist even for a fund that is available immediately; without it this column is
  // left out.
  const hasSubscription = !hideSubscription && Boolean(fund.fundSubscription);
  // Must stay the same test as in FundYearFigure, or the strip would hold an empty column.
  const hasYear = Boolean(fund.fundPerformanceHistorySummary?.performance1Y);
  // With nothing to show, no strip is drawn, and so no border line either.
  if (!hasSubscription && !hasYear) return null;
  return (
    <FlexRow style={[styles.foot, { height }]}>
      {hasSubscription && <FundSubscriptionDate fund={fund} />}
      {hasYear && (
        <View style={[styles.column, hasSubscription && styles.ruled]}>
          <FundYearFigure fund={fund} />
        </View>
      )}
    </FlexRow>
  );
}

/**
 * Both halves of the strip use column, whose flex of 1 makes them equally wide, or gives a single
 * one the full width. The ruled style is added only when there is a left half to divide from.
 */
const styles = StyleSheet.create({
  figure: { alignItems: 'center', columnGap: Spacing.S8 },
  value: { fontSize: FontSize.S12 },
  foot: {
    alignItems: 'stretch',
    paddingVertical: Spacing.S10,
    borderTopWidth: 1,
    borderTopColor: Colors.border,
  },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', columnGap: Spacing.S8 },
  ruled: { borderLeftWidth: 1, borderLeftColor: Colors.border },
  subscription: { color: Colors.primary },
});
