/*
 * Draws a fund as a pressable card in two shapes: a tall one with the picture on top, and a row
 * with the picture at the side. Both get their texts from fundTexts and open the same detail
 * route. The row also depends on the layout: a small one swaps the description and the foot for
 * the figure of the year and a chevron.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { IconChevronRight } from '@components/icons/ChevronIcons';
import { Box } from '@components/kit/boxes';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { investmentStyleLocalization } from '@components/kit/textHelpers';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import type { Fund } from '@core/backend/funds/fund';
import { getFundImageSource } from '@core/constants/assetClassPictures';
import { Colors } from '@core/constants/Colors';
import { ROUTE_FUNDS_DETAIL } from '@core/constants/FundRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { FundFoot, FundYearFigure } from './fundFigures';
import { fundTexts } from './fundTexts';

interface FundCardProps {
  fund: Fund;
}

/**
 * Passes on the ticker alone, under the name id. The detail screen gets its fund by that id, so
 * the object held by the card does not travel with the navigation.
 */
const openFund = ({ ticker }: Fund) => NavigationService.navigate(ROUTE_FUNDS_DETAIL, { id: ticker });

/** A recommended fund. */
export const FundCard = observer(function FundCard({ fund }: FundCardProps) {
  const { t } = useTranslation();
  // The texts are taken from fundTexts and not from the fund directly, as on the detail page, so
  // the card and the page it opens name the fund alike.
  const { name, shortDescription } = fundTexts(fund);
  return (
    <Box style={styles.card} onPress={() => openFund(fund)}>
      <Image source={getFundImageSource(fund)} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <TextDefault type="t5">{t('invest.funds-popular')}</TextDefault>
        <TextDefault type="h5" style={styles.name}>
          {name}
        </TextDefault>
        <TextDefault type="t2" numberOfLines={2} color={Colors.textSecondary}>
          {shortDescription}
        </TextDefault>
      </View>
      <FundFoot fund={fund} height={56} />
    </Box>
  );
});

/** A fund among those of its style. */
export const FundCardSmall = observer(function FundCardSmall({ fund }: FundCardProps) {
  const { t } = useTranslation();
  // Decides three things that belong together: on a small layout FundYearFigure takes the place of
  // the description, the chevron appears and the foot is left out. Changing one of them alone
  // would show the fund's figures twice or not at all.
  const { isSmall } = useLayout();
  // The description is used on larger layouts only, and there it is not cut to two lines as on the
  // tall card, so a long one makes the row higher.
  const { name, shortDescription } = fundTexts(fund);
  return (
    <Box style={[styles.card, styles.row]} onPress={() => openFund(fund)}>
      <View style={styles.side}>
        <Image source={getFundImageSource(fund)} resizeMode="cover" style={styles.sidePicture} />
      </View>
      <View style={styles.content}>
        <FlexRow style={styles.texts}>
          <View style={styles.filling}>
            <TextDefault type="t5">{investmentStyleLocalization(fund.investmentStyle, t)}</TextDefault>
            <TextDefault type="h5" style={{ marginBottom: Spacing.S8 }}>
              {name}
            </TextDefault>
            {isSmall ? (
              <FundYearFigure fund={fund} />
            ) : (
              <TextDefault type="t2" color={Colors.textSecondary}>
                {shortDescription}
              </TextDefault>
            )}
          </View>
          {isSmall && <IconChevronRight color={Colors.primary} />}
        </FlexRow>
        {!isSmall && <FundFoot fund={fund} height={48} hideSubscription />}
      </View>
    </Box>
  );
});

/**
 * side takes 3 of 11 parts of the width, about 27.3 %, so 90 of a card 330 wide, and content gets
 * the rest through flex. side clips its picture, so it is enough to round the left corners there;
 * the tall card does not clip, and its picture rounds its own top corners.
 */
const styles = StyleSheet.create({
  card: { marginBottom: Spacing.S24 },
  picture: {
    width: '100%',
    height: 168,
    borderTopLeftRadius: BorderRadius.default,
    borderTopRightRadius: BorderRadius.default,
    backgroundColor: Colors.imageBackground,
  },
  texts: { padding: Spacing.S16, alignItems: 'center' },
  name: { marginTop: Spacing.S4, marginBottom: Spacing.S2 },
  row: { flexDirection: 'row' },
  side: {
    width: `${(3 / 11) * 100}%`,
    overflow: 'hidden',
    borderTopLeftRadius: BorderRadius.default,
    borderBottomLeftRadius: BorderRadius.default,
    backgroundColor: Colors.imageBackground,
  },
  // The texts alone give the card its height.
  sidePicture: { position: 'absolute', width: '100%', height: '100%' },
  content: { flex: 1, justifyContent: 'space-between' },
  filling: { flex: 1 },
});
