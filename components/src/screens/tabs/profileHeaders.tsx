import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { TFunction } from 'i18next';
import { phaseHeaderOptions } from '@components/kit/phaseIndicator';
import {
  CloseContractUpdateButton,
  CloseOnPress,
  CloseToProfileButton,
} from '@components/screens/app/CloseButtons';
import { ROUTE_HOME } from '@core/constants/HomeRoutes';
import { NavigationService } from '@core/navigation/navigationService';

/** Header options that several routes start from. */
export type HeaderPreset = (t: TFunction) => NativeStackNavigationOptions;

export const ContractOptions: HeaderPreset = (t) => ({
  ...phaseHeaderOptions,
  title: t('basicInfoUpdate.title'),
  headerRight: () => <CloseContractUpdateButton />,
});

export const IdentityCardOptions: HeaderPreset = (t) => ({
  ...phaseHeaderOptions,
  title: t('idUpdate.id'),
  headerRight: () => <CloseToProfileButton />,
});

export const InfoOptions: HeaderPreset = (t) => ({
  ...phaseHeaderOptions,
  title: t('profile.appInfoSection.announcements'),
  headerRight: () => <CloseToProfileButton />,
});

// What single routes change.
export const withoutLeft: NativeStackNavigationOptions = { headerLeft: () => null };
export const withoutRight: NativeStackNavigationOptions = { headerRight: () => null };
export const withoutSwipe: NativeStackNavigationOptions = { gestureEnabled: false };
export const closeToProfile: NativeStackNavigationOptions = { headerRight: () => <CloseToProfileButton /> };

function leaveToHome() {
  // The profile tab is not to open with what was left.
  NavigationService.popToTop();
  NavigationService.navigate(ROUTE_HOME);
}
export const closeToHome: NativeStackNavigationOptions = {
  headerRight: () => <CloseOnPress onPress={leaveToHome} />,
};
