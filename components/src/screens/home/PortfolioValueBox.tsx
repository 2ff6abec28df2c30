/*
 * Draws the portfolio value under a heading, with the open orders below it in the same box. The
 * value and the press come from the caller, while the heading and the order list read the store
 * themselves. Only the upper part reacts to the caller's press handler; the order line has its
 * own.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconChevronRight } from '@components/icons/ChevronIcons';
import { Box } from '@components/kit/boxes';
import { FlexRow, SizeLargeResponsive } from '@components/kit/layout';
import { TextBold, TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import { formatNumber } from '@core/helpers/formatNumbers';
import { appStore } from '@core/stores/appStore';
import { PortfolioOrdersList } from './PortfolioOrdersList';

interface PortfolioValueBoxProps {
  /**
   * In euros; the sign is added after the formatted number.
   */
  value: number;
  /**
   * Replaces the date with a spinner; the amount stays visible meanwhile.
   */
  loading?: boolean;
  /**
   * Only draws the chevron. It does not make the box pressable.
   */
  showChevron?: boolean;
  /**
   * Overrides the box's own style, but gives way to the margin below.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Without it the touchable is disabled.
   */
  onPress?: () => void;
  /**
   * Applied last, so it wins over a bottom margin in the given style.
   */
  bottomMargin?: boolean;
}

/** What the customer owns, and the orders that are about to change it. */
export const PortfolioValueBox = ({
  value,
  loading,
  showChevron,
  style,
  onPress,
  bottomMargin,
}: PortfolioValueBoxProps) => (
  <Box style={[styles.box, style, bottomMargin && { marginBottom: Spacing.S24 }]}>
    <UiTouchable disabled={!onPress} onPress={onPress} style={styles.value}>
      <ValueHeading loading={loading} />
      <FlexRow style={styles.amountRow}>
        <TextDefault type="h1" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
          {`${formatNumber(value)} `}
          <TextBold size={SizeLargeResponsive()} style={styles.euro}>
            €
          </TextBold>
        </TextDefault>
        {showChevron && <IconChevronRight />}
      </FlexRow>
    </UiTouchable>
    <PortfolioOrdersList />
  </Box>
);

/**
 * An observer of its own, since the box around it is none: a new portfolio date redraws this
 * heading without the caller having to render again.
 */
const ValueHeading = observer(function ValueHeading({ loading }: Pick<PortfolioValueBoxProps, 'loading'>) {
  const { t } = useTranslation();
  return (
    <FlexRow style={styles.heading}>
      <TextDefault type="h5">{t('netWorth')}</TextDefault>
      {loading ? (
        <ActivityIndicator size="small" color={Colors.gray30} style={styles.spinner} />
      ) : (
        <TextDefault type="t2" color={Colors.textSecondary}>
          {appStore.portfolioDate}
        </TextDefault>
      )}
    </FlexRow>
  );
});

/**
 * The spinner is positioned absolutely, so it takes no room in the heading row.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: 0 },
  value: { paddingHorizontal: Spacing.S20, paddingTop: Spacing.S16, paddingBottom: 13 },
  heading: { justifyContent: 'space-between', alignItems: 'baseline', marginBottom: Spacing.S10 },
  spinner: { position: 'absolute', top: 0, right: 0 },
  amountRow: { justifyContent: 'space-between', alignItems: 'center' },
  amount: { flexShrink: 1 },
  euro: { letterSpacing: -0.7 },
});
