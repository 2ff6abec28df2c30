/*
 * Lists the screens of the portfolio tab as plain data: a route name, a function that yields the
 * screen, and optional header settings. Nothing is rendered here. Presets and titles stay
 * untranslated in the table, as a function and a key, because the translation function exists only
 * while a component renders. Whoever reads the table turns each entry into one screen of a stack.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { CalculatorScreen } from '@components/screens/calculator/CalculatorScreen';
import { FeedbackDoneScreen } from '@components/screens/feedback/FeedbackDoneScreen';
import { FeedbackScreen } from '@components/screens/feedback/FeedbackScreen';
import { FundDetailScreen } from '@components/screens/funds/FundDetailScreen';
import { FundsIntroScreen } from '@components/screens/funds/FundsIntroScreen';
import { AssetClassDetailScreen } from '@components/screens/portfolio/AssetClassDetailScreen';
import { PortfolioScreen } from '@components/screens/portfolio/PortfolioScreen';
import { PurchaseLotsScreen } from '@components/screens/portfolio/PurchaseLotsScreen';
import { ContractUnsuccessfullScreen } from '@components/screens/sms/ContractUnsuccessfullScreen';
import { ROUTE_CALCULATOR } from '@core/constants/AppRoutes';
import { ROUTE_FUNDS_DETAIL, ROUTE_FUNDS_INTRO } from '@core/constants/FundRoutes';
import { ROUTE_FEEDBACK, ROUTE_FEEDBACK_DONE } from '@core/constants/HomeRoutes';
import {
  ROUTE_PORTFOLIO,
  ROUTE_PORTFOLIO_ASSET_CLASS_DETAIL,
  ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL,
  ROUTE_PURCHASE_LOTS,
} from '@core/constants/PortfolioRoutes';
import type { TextKey } from '@core/language/translation';
import { feedbackDoneOptions } from './feedbackDoneOptions';
import { type HeaderPreset, withoutLeft } from './profileHeaders';

/**
 * Only the name and the screen are required; an entry without the other three adds nothing to the
 * header options its stack starts from.
 */
interface PortfolioRoute {
  /**
   * Identifies the screen within its stack, so it must be unique in the table. Navigation to the
   * screen uses this same name.
   */
  name: string;
  /** A function, so that a screen's module runs when the screen is first opened. */
  screen: () => ComponentType<any>;
  /**
   * A function of the translator that returns header options, as feedbackDoneOptions does, for
   * headers that need more than a title.
   */
  preset?: HeaderPreset;
  /**
   * A translation key, not the text to show. The type makes a mistyped key fail at compile time.
   */
  title?: TextKey;
  /**
   * Fixed options that need no translation, such as withoutLeft on the first route.
   */
  adjustments?: NativeStackNavigationOptions;
}

/** Every screen of the portfolio tab, the first one first. */
export const portfolioRoutes: readonly PortfolioRoute[] = [
  { name: ROUTE_PORTFOLIO, screen: () => PortfolioScreen, adjustments: withoutLeft },
  { name: ROUTE_PORTFOLIO_ASSET_CLASS_DETAIL, screen: () => AssetClassDetailScreen },
  { name: ROUTE_PURCHASE_LOTS, screen: () => PurchaseLotsScreen },
  { name: ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL, screen: () => ContractUnsuccessfullScreen },

  { name: ROUTE_FUNDS_INTRO, screen: () => FundsIntroScreen, title: 'funds' },
  { name: ROUTE_FUNDS_DETAIL, screen: () => FundDetailScreen, title: 'funds' },

  { name: ROUTE_FEEDBACK, screen: () => FeedbackScreen },
  { name: ROUTE_FEEDBACK_DONE, screen: () => FeedbackDoneScreen, preset: feedbackDoneOptions },
  { name: ROUTE_CALCULATOR, screen: () => CalculatorScreen },
];
