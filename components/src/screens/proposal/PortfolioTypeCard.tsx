/*
 * Draws a pressable card with a picture, a title, a description and two figures, and acts as one
 * radio button of a group. It holds no state: the parent says whether it is selected and changes
 * that in answer to onPress. The portfolio type decides only the looks, that is the picture and
 * whether the figures are coloured or greyed, while all wording and numbers arrive as finished
 * strings.
 */
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { pictures } from '@assets/pictures';
import type { ColorProps } from '@components/icons/canvas';
import {
  IconCheckCircleWhite,
  IconCheckCircleWhiteNotChecked,
  IconCo2,
  IconUnitedNations,
} from '@components/icons/MainIcons';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
import { Box } from '@components/kit/boxes';
import { BoxTouchable } from '@components/kit/boxTouchable';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault, TextMedium } from '@components/kit/text';
import { BorderRadius, FontSize, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import type { PortfolioType } from './portfolioType';

/**
 * The radio role makes sense inside a radiogroup, which the parent has to provide along with
 * making sure that one card at a time is selected.
 */
interface PortfolioTypeCardProps {
  portfolioType: PortfolioType;
  title: string;
  text: string;
  /**
   * Already formatted with its unit, since the card prints it as it stands.
   */
  co2: string;
  /** How many of the United Nations' goals the portfolio serves. */
  goals: string;
  selected: boolean;
  onPress: () => void;
}

/** One of the two portfolios to choose from. */
export function PortfolioTypeCard({
  portfolioType,
  title,
  text,
  co2,
  goals,
  selected,
  onPress,
}: PortfolioTypeCardProps) {
  const { t } = useTranslation();
  // On a wide layout the cards stand side by side, and flex: 1 gives them equal widths. On a small
  // one they are stacked, and the card keeps the height of its content.
  const { isSmall } = useLayout();
  // Any type other than 'impact' gets the ETF picture and grey figures.
  const isImpact = portfolioType === 'impact';
  // The capital letter matters: JSX takes a lower-case name for a built-in element instead of a
  // component held in a variable.
  const Mark = selected ? IconCheckCircleWhite : IconCheckCircleWhiteNotChecked;
  return (
    <BoxTouchable
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.frame, selected && styles.selected, !isSmall && { flex: 1 }]}
    >
      <Box>
        <BackgroundPicture
          source={isImpact ? pictures.questionImpact : pictures.questionEtf}
          resizeMode="cover"
          imageStyle={styles.pictureCorners}
          style={styles.picture}
        >
          <View style={styles.titles}>
            <TextDefault type="h5" color={Colors.white}>
              {title}
            </TextDefault>
            <TextDefault type="t2" color={Colors.white} numberOfLines={4}>
              {text}
            </TextDefault>
          </View>
          <Mark />
        </BackgroundPicture>
        <FlexRow style={styles.figures}>
          <InfoRow
            title={co2}
            subTitle={t('questions.portfolios.average-co')}
            icon={IconCo2}
            isActive={isImpact}
          />
          <View style={styles.line} />
          <InfoRow
            title={goals}
            subTitle={t('questions.portfolios.un')}
            icon={IconUnitedNations}
            isActive={isImpact}
          />
        </FlexRow>
      </Box>
    </BoxTouchable>
  );
}

interface InfoRowProps {
  title: string;
  subTitle: string;
  icon: ComponentType<ColorProps>;
  isActive: boolean;
}

/**
 * Shows one figure under its icon. Being inactive greys the icon and the number but leaves the
 * caption as it is, so the two cards stay comparable line by line. The icon is renamed on the way
 * in because JSX needs a capital letter for a component.
 */
const InfoRow = ({ title, subTitle, icon: Icon, isActive }: InfoRowProps) => (
  <View style={styles.figure}>
    <Icon color={isActive ? Colors.primary : Colors.inactiveTint} />
    <TextDefault
      type="h5"
      color={isActive ? Colors.text : Colors.inactiveTint}
      style={{ marginTop: Spacing.S4 }}
    >
      {title}
    </TextDefault>
    <TextMedium size={FontSize.S12} color={Colors.textSecondary} style={styles.subTitle}>
      {subTitle}
    </TextMedium>
  </View>
);

/**
 * The frame has its border of 2 even when not selected, in the background colour. Selecting a card
 * therefore changes a colour only, and nothing in the layout moves.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 2, borderColor: Colors.background, borderRadius: BorderRadius.default },
  selected: { borderColor: Colors.primary },
  picture: {
    width: '100%',
    height: 86,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  pictureCorners: { borderTopLeftRadius: BorderRadius.small, borderTopRightRadius: BorderRadius.small },
  titles: { flex: 1, marginRight: Spacing.S8 },
  figures: { justifyContent: 'space-between', paddingVertical: Spacing.S16 },
  figure: { flex: 1, alignItems: 'center', paddingHorizontal: 10 },
  line: { width: 1, backgroundColor: Colors.border },
  subTitle: { lineHeight: 16, textAlign: 'center' },
});
