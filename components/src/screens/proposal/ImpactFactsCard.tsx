/*
 * Sums up a portfolio in a card of four figures, with an optional link to change the portfolio
 * type and an optional button to the comparison. The props go whole to `factsOf`, which formats
 * the numbers and picks icons and captions. Each result is then spread into an `IconBox`, which
 * translates the caption and draws its borders by its index.
 */
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { ColorProps } from '@components/icons/canvas';
import {
  IconBriefcase,
  IconCo2,
  IconGraph,
  IconSaveTheWorldSmall,
  IconUnitedNations,
} from '@components/icons/MainIcons';
import { BoxWithPadding } from '@components/kit/boxes';
import { UiButton } from '@components/kit/buttons';
import { FlexRow } from '@components/kit/layout';
import { Divider } from '@components/kit/layoutPieces';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import type { PortfolioDistribution } from '@core/backend/customer/investmentProposal';
import { Colors } from '@core/constants/Colors';
import { ROUTE_IMPACT_COMPARISON } from '@core/constants/ImpactRoutes';
import { ROUTE_QUESTION_PORTFOLIO_TYPE } from '@core/constants/QuestionRoutes';
import { formatCo2Kilos } from '@core/helpers/formatImpact';
import { formatNumber } from '@core/helpers/formatNumbers';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import type { TextKey } from '@core/language/translation';
import { NavigationService } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';
import { questionStore } from '@core/stores/questionStore';
import { IconBox } from './IconBox';

interface ImpactFactsCardProps {
  title: string;
  portfolioDistribution: PortfolioDistribution;
  isImpact: boolean;
  /** How many of the United Nations' goals the portfolio serves. */
  sdgCount: number;
  /** In kilograms. */
  co2Compensation: number;
  /** "return" tells the expected return, any other that only responsible companies are chosen. */
  mode?: 'return' | 'responsible';
  /**
   * The link to another portfolio type needs both this and `currentScreen`.
   */
  isOnboarding?: boolean;
  /** Where to come back to from the choice of another portfolio type. Without it the type is settled. */
  currentScreen?: PlainRoute;
  showComparisonButton?: boolean;
  /**
   * Holds on wide layouts; on small ones `IconBox` sets two to a row.
   */
  columns?: number;
}

/**
 * What one `IconBox` gets from here. The title is finished text, the caption a translation key
 * that the box looks up itself.
 */
interface Fact {
  title: string;
  /**
   * Serves as the React key too, so no two facts of a card may share it.
   */
  text: TextKey;
  icon: ComponentType<ColorProps>;
  disabled?: boolean;
}

/**
 * Gives the facts in the order of the grid, always four, since the mode swaps the second one and
 * adds none. An expected return of 0.05 is multiplied to 5 for the formatter, whereas the expense
 * ratio goes in unscaled. Without impact the last two keep their numbers and are only greyed.
 */
function factsOf(card: ImpactFactsCardProps, responsible: string): Fact[] {
  const { portfolioDistribution: distribution, isImpact, mode, co2Compensation, sdgCount } = card;
  return [
    {
      title: formatFundProfit(distribution.totalExpenseRatio),
      text: 'questions.proposal.total-costs',
      icon: IconBriefcase,
    },
    mode === 'return'
      ? {
          title: formatFundProfit(100 * distribution.expectedReturn),
          text: 'questions.proposal.expected-profit-your-risk-level',
          icon: IconGraph,
        }
      : {
          title: responsible,
          text: 'questions.proposal.only-responsible-companies',
          icon: IconSaveTheWorldSmall,
        },
    {
      title: formatCo2Kilos(co2Compensation),
      text: 'questions.proposal.co2',
      icon: IconCo2,
      disabled: !isImpact,
    },
    {
      title: formatNumber(sdgCount),
      text: 'questions.portfolios.un',
      icon: IconUnitedNations,
      disabled: !isImpact,
    },
  ];
}

/** What a portfolio costs, brings and does for the planet, in four figures. */
export function ImpactFactsCard(props: ImpactFactsCardProps) {
  const { t } = useTranslation();
  const { title, isOnboarding, currentScreen, showComparisonButton, columns = 4 } = props;
  // The facts are new objects at each render, but once spread into strings, flags and icon
  // components they compare equal, so the memoised `IconBox` of an unchanged fact is not drawn
  // again.
  const facts = factsOf(props, t('questions.proposal.responsible'));
  return (
    <BoxWithPadding
      title={title}
      titleStyle={{ marginBottom: 0 }}
      titleRightComponent={isOnboarding && currentScreen && <ChangePortfolioLink from={currentScreen} />}
    >
      <FlexRow style={styles.grid}>
        {facts.map((fact, index) => (
          <IconBox
            key={fact.text}
            {...fact}
            index={index}
            itemCount={facts.length}
            columnsDesktop={columns}
            textStyle={styles.caption}
          />
        ))}
      </FlexRow>
      {showComparisonButton && (
        <>
          <Divider style={{ marginTop: Spacing.S16 }} />
          <UiButton
            type="secondary"
            size="small"
            title={t('button.compare-current')}
            onPress={() => NavigationService.navigate(ROUTE_IMPACT_COMPARISON)}
          />
        </>
      )}
    </BoxWithPadding>
  );
}

function ChangePortfolioLink({ from }: { from: PlainRoute }) {
  const { t } = useTranslation();
  // The screen to return to is stored first, so that it is in place when the choice of type opens.
  const change = () => {
    questionStore.proposalScreen = from;
    NavigationService.navigate(ROUTE_QUESTION_PORTFOLIO_TYPE);
  };
  return (
    <UiTouchable hitSlop={10} onPress={change}>
      <TextDefault type="t2" color={Colors.primary}>
        {t('questions.proposal.change-portfolio')}
      </TextDefault>
    </UiTouchable>
  );
}

const styles = StyleSheet.create({
  grid: { flexWrap: 'wrap' },
  caption: { maxWidth: 140 },
});
