/*
 * Shows one tile for each entry of `BANKS` and hands the id of the pressed one to `openBank`.
 * `useBankPayment` holds the state of the payment, and the steps passed in as props go to it
 * unchanged. While it waits, a loading indicator replaces the whole list, so no second bank can be
 * pressed. After an interrupted payment the error card stands above the tiles, which stay usable
 * for another try.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { FlexRow } from '@components/kit/layout';
import { LoadingIndicator } from '@components/kit/statusViews';
import { TextBold } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import { BANKS } from './banks';
import { ErrorCard } from './ErrorCard';
import { type BankPaymentSteps, useBankPayment } from './useBankPayment';

/** The banks in which the sum now being invested can be paid. */
export function BankList(steps: BankPaymentSteps) {
  const { t } = useTranslation();
  const { isWaiting, wasInterrupted, openBank } = useBankPayment(steps);
  if (isWaiting) return <LoadingIndicator />;
  return (
    <>
      {wasInterrupted && (
        <View style={{ marginBottom: Spacing.S24 }}>
          <ErrorCard text={t('validation.payment-interrupted')} />
        </View>
      )}
      <BoxWithPadding style={{ marginBottom: Spacing.S16 }}>
        <TextBold accessibilityRole="header">{t('invest.online-payment')}</TextBold>
      </BoxWithPadding>
      <FlexRow style={styles.tiles}>
        {BANKS.map(({ id, name, image, logoHeight = 150 }) => (
          <UiTouchable
            key={id}
            accessibilityLabel={name}
            onPress={() => void openBank(id)}
            style={styles.tile}
          >
            <Image source={image} resizeMode="contain" style={{ width: '100%', height: logoHeight }} />
          </UiTouchable>
        ))}
      </FlexRow>
    </>
  );
}

/**
 * Two tiles of 49% fill a row and leave 2% between them; an odd last tile stands at the left. A
 * logo without a `logoHeight` of its own gets a box 150 high in a tile of 108, and centring lets
 * 21 stick out above and below.
 */
const styles = StyleSheet.create({
  tiles: { flexWrap: 'wrap', justifyContent: 'space-between' },
  tile: {
    ...SharedStyles.shadow,
    width: '49%',
    height: 108,
    marginBottom: Spacing.S8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
