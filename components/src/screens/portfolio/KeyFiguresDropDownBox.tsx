/*
 * Shows the total market value in large type and folds the other key figures away below it.
 * Figures and value come in as props, while the date is read from the store, so the observer
 * redraws it when it changes. During loading a spinner takes the place of the date, and the value
 * stays visible.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Box } from '@components/kit/boxes';
import { FlexRow, SizeLargeResponsive } from '@components/kit/layout';
import { TextBold, TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { formatNumber } from '@core/helpers/formatNumbers';
import { appStore } from '@core/stores/appStore';
import { DropDownBox } from './DropDownBox';
import { KeyFigureBox } from './KeyFigureBox';
import { type KeyFigure, MARKET_VALUE } from './store/keyFigures';

interface KeyFiguresDropDownBoxProps {
  /**
   * May contain the market value as well; it is filtered out by its id, since the headline already
   * shows it.
   */
  keyFigures: KeyFigure[];
  /** Closes the drop-down, too: its figures are about to change. */
  loading: boolean;
  /**
   * Left undefined, it counts as 0 and is shown as such, not as a gap.
   */
  marketValue?: number;
}

/** What everything is worth, and how it has done. */
export const KeyFiguresDropDownBox = observer(function KeyFiguresDropDownBox({
  keyFigures,
  loading,
  marketValue = 0,
}: KeyFiguresDropDownBoxProps) {
  const { t } = useTranslation();
  // Three figures with the market value among them give two rows. If it is the only one, none
  // remain, and the drop-down is left out so that no header opens onto nothing.
  const figures = keyFigures.filter(({ id }) => id !== MARKET_VALUE);
  // Loading unmounts the drop-down, and its open state goes with it, so it comes back closed.
  return (
    <Box>
      <View style={styles.value}>
        <FlexRow style={styles.heading}>
          <TextDefault type="h5">{t('netWorth')}</TextDefault>
          {loading ? (
            <ActivityIndicator size="small" color={Colors.gray30} />
          ) : (
            <TextDefault type="t2" color={Colors.textSecondary}>
              {appStore.portfolioDate}
            </TextDefault>
          )}
        </FlexRow>
        <TextDefault type="h1" numberOfLines={1} adjustsFontSizeToFit>
          {`${formatNumber(marketValue)} `}
          <TextBold size={SizeLargeResponsive()}>€</TextBold>
        </TextDefault>
      </View>
      {figures.length > 0 && !loading && (
        <DropDownBox label={t('portfolio.keyfigures-text')}>
          {figures.map((figure) => (
            <KeyFigureBox key={figure.id} keyFigure={figure} />
          ))}
        </DropDownBox>
      )}
    </Box>
  );
});

const styles = StyleSheet.create({
  value: { paddingHorizontal: Spacing.PADDING, paddingTop: Spacing.S16, paddingBottom: Spacing.S16 },
  heading: { justifyContent: 'space-between', alignItems: 'center', marginBottom: Spacing.S10 },
});
