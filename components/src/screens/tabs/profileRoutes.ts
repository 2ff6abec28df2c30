import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { ProfileScreen } from '@components/screens/profile/ProfileScreen';
import { ContractUnsuccessfullScreen } from '@components/screens/sms/ContractUnsuccessfullScreen';
import { ROUTE_CONTRACT_UNSUCCESSFULL } from '@core/constants/ContractRoutes';
import { ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL } from '@core/constants/PortfolioRoutes';
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import type { TextKey } from '@core/language/translation';
import { ContractOptions, type HeaderPreset, withoutLeft } from './profileHeaders';

export interface ProfileRoute {
  name: string;
  /** A function, so that a screen's module runs when the screen is first opened. */
  screen: () => ComponentType<any>;
  preset?: HeaderPreset;
  title?: TextKey;
  /** What this route changes in the preset, or in the options that every stack starts from. */
  adjustments?: NativeStackNavigationOptions;
}

/** Every screen of the profile tab, the first one first. */
export const profileRoutes: readonly ProfileRoute[] = [
  { name: ROUTE_PROFILE, screen: () => ProfileScreen, adjustments: withoutLeft },
  { name: ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL, screen: () => ContractUnsuccessfullScreen },
  { name: ROUTE_CONTRACT_UNSUCCESSFULL, screen: () => ContractUnsuccessfullScreen, preset: ContractOptions },
];
