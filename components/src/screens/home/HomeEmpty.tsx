/*
 * Draws the home screen for a customer without a portfolio: a greeting, a notice about a first
 * investment and the calculator, over a background picture. The store values are read here and
 * passed down as props, so this observer is what redraws them. The notice also gets navigate from
 * here and depends on no navigation of its own.
 */
import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';
import { pictures } from '@assets/pictures';
import { useLayout } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import { CalculatorContent } from '@components/screens/calculator/CalculatorContent';
import { Colors } from '@core/constants/Colors';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { Greeting } from './EmptyHomeGreeting';
import { NotificationBox } from './NotificationBox';

/** Stands in place of the figures while the customer has no portfolio. */
export const HomeEmpty = observer(function HomeEmpty() {
  const { isWide } = useLayout();
  const { navigate } = useNavigation();
  // The market value goes first and the confirmed investment counts only when that value is zero
  // or absent. Values of 0 and 600 pass on 600, while 5000 and 600 pass on 5000, never the sum.
  const { customerFirstName, discreationaryPortfolioMarketValue, newInvestmentConfirmed } = appStore;
  return (
    <View style={styles.page}>
      <Image source={pictures.homeEmpty} resizeMode="cover" style={styles.picture} />
      <View style={[styles.column, styles.notice]}>
        <Greeting customerFirstName={customerFirstName} />
        <NotificationBox
          investment={discreationaryPortfolioMarketValue || newInvestmentConfirmed}
          isWide={isWide}
          navigate={navigate}
        />
      </View>
      <View style={[styles.column, styles.calculator]}>
        <CalculatorContent />
      </View>
    </View>
  );
});

/**
 * The picture is absolute and comes first in the page, so it takes no room and lies behind the
 * columns. The page cuts off what reaches below its end. The columns fill narrow screens and stay
 * centred at 840 and 1200 on wider ones.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white, paddingBottom: Spacing.S24, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: 1200 },
  column: { width: '100%', alignSelf: 'center', paddingHorizontal: Spacing.PADDING },
  notice: { maxWidth: 840, alignItems: 'center', paddingTop: Spacing.S64, paddingBottom: Spacing.S32 },
  calculator: { maxWidth: 1200 },
});
