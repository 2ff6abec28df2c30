/*
 * Shows a bordered box that compares the invested sum with a fixed minimum. That one comparison
 * decides the texts, the border colour and whether the box can be pressed. A press first prepares
 * the investment flow and then navigates to its start.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Box } from '@components/kit/boxes';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { investStartRoute, startInvest } from '@core/navigation/flowStart';
import type { Navigate } from '@core/navigation/routeParams';

/**
 * In euros, like the investment it is compared with. Exactly 1000 already counts as enough.
 */
const MINIMUM_INVESTMENT = 1000;

interface NotificationBoxProps {
  /** In euros. */
  investment: number;
  /**
   * Puts the two texts side by side; otherwise they are stacked and centred.
   */
  isWide: boolean;
  navigate: Navigate;
}

/** Tells how far the first investment has come. Below the minimum, a press leads on to the next one. */
export function NotificationBox({ investment, isWide, navigate }: NotificationBoxProps) {
  const { t } = useTranslation();
  // Nothing invested yet means no box at all. The hook above has to run before this return.
  if (investment === 0) return null;

  const isEnough = investment >= MINIMUM_INVESTMENT;
  const title = t(isEnough ? 'home.notification-box-good-news-title' : 'home.notification-box-title');
  // The text below the minimum names what is still lacking: with 400 invested it is 1000 - 400 =
  // 600.
  const body = isEnough
    ? t('home.notification-box-good-news-body')
    : t('home.notification-box-body', { value: formatCurrency(MINIMUM_INVESTMENT - investment) });
  // The flow is started before its route is asked for and opened; keep this order.
  const investMore = () => {
    startInvest();
    navigate(investStartRoute());
  };

  return (
    <Box
      onPress={isEnough ? undefined : investMore}
      style={[styles.box, { borderColor: isEnough ? Colors.primary : Colors.warning }]}
    >
      <View style={isWide ? styles.wide : styles.narrow}>
        <TextDefault style={isWide ? styles.shrinking : styles.centred}>
          <TextDefault type="h5">{`${title} `}</TextDefault>
          {body}
        </TextDefault>
        <TextDefault type="t5">
          {`${t('app.your-invest')} `}
          <TextDefault type="t2">{formatCurrency(investment)}</TextDefault>
        </TextDefault>
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 2, marginBottom: Spacing.S32 },
  wide: { flexDirection: 'row', alignItems: 'flex-start', padding: Spacing.S32 },
  narrow: { alignItems: 'center', padding: Spacing.S20 },
  shrinking: { flexShrink: 1, marginRight: Spacing.S24 },
  centred: { textAlign: 'center', marginBottom: Spacing.S8 },
});
