/*
 * Draws the cross that closes a screen, in variants that differ in where a press leads. All of
 * them end in CloseButtonInternal, which places the cross and tells PressGuard whether its screen
 * is in focus. Fixed targets go by route through NavigationService, CloseOnPress runs the caller's
 * callback, and one variant pops the stack it stands in. The button for the contract update reads
 * appStore and may draw nothing.
 */
import { StackActions, useIsFocused, useNavigation as useScreenNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { IconClose } from '@components/icons/MainIcons';
import { PressGuard } from '@components/kit/pressGuard';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { ROUTE_SIGN_IN, ROUTE_WELCOME } from '@core/constants/AppRoutes';
import { ROUTE_HOME } from '@core/constants/HomeRoutes';
import { ROUTE_IMPACT } from '@core/constants/ImpactRoutes';
import { ROUTE_PORTFOLIO } from '@core/constants/PortfolioRoutes';
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import { ROUTE_RECURRING_ORDERS_LIST } from '@core/constants/RecurringOrderRoutes';
import { ROUTE_REPORT } from '@core/constants/ReportRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';

interface CloseButtonInternalProps {
  /** Stands on the screen itself instead of in its header. */
  absolute?: boolean;
  onPress: () => void;
}

const inHeader = { marginRight: Spacing.S24 };
const onScreen = { position: 'absolute', top: 48, right: 18 } as const;

/** What it closes may lie over another screen with a cross, which a second press is not to close as well. */
export function CloseButtonInternal({ absolute, onPress }: CloseButtonInternalProps) {
  const { t } = useTranslation();
  return (
    <PressGuard isInView={useIsFocused()} style={absolute ? onScreen : inHeader}>
      <UiTouchable accessibilityLabel={t('button.close')} onPress={onPress}>
        <IconClose />
      </UiTouchable>
    </PressGuard>
  );
}

interface CloseButtonProps {
  route: PlainRoute;
  absolute?: boolean;
}

export const CloseButton = ({ route, absolute }: CloseButtonProps) => (
  <CloseButtonInternal absolute={absolute} onPress={() => NavigationService.navigate(route)} />
);

/**
 * Makes a component that is bound to one target. It is to be called while the module loads, as
 * below: called during a render it would give a new component type each time, and React would
 * mount the button anew. The props are spread after the target, so a route given by the caller
 * wins.
 */
const closeTo = (target: PlainRoute) =>
  function CloseToTarget(props: Partial<CloseButtonProps>) {
    return <CloseButton route={target} {...props} />;
  };

export const CloseToHome = closeTo(ROUTE_HOME);
export const CloseToPortfolio = closeTo(ROUTE_PORTFOLIO);
export const CloseToRecurringOrdersList = closeTo(ROUTE_RECURRING_ORDERS_LIST);
export const CloseToSignInButton = closeTo(ROUTE_SIGN_IN);
export const CloseToWelcomeButton = closeTo(ROUTE_WELCOME);
export const CloseToImpactButton = closeTo(ROUTE_IMPACT);
export const CloseToProfileButton = closeTo(ROUTE_PROFILE);
export const CloseToReports = closeTo(ROUTE_REPORT);

export const CloseOnPress = ({ onPress }: { onPress: () => void }) => (
  <CloseButtonInternal onPress={onPress} />
);

/** A forced update of the contract has no way out. */
export const CloseContractUpdateButton = observer(function CloseContractUpdateButton() {
  const { forceContractUpdate, isHalcyraCustomerWithoutContract, showContractBox } = appStore;
  // forceContractUpdate is enough by itself, while the missing contract counts only together with
  // showContractBox. With just one of that pair true the cross stays.
  const isForced = forceContractUpdate || (isHalcyraCustomerWithoutContract && showContractBox);
  return isForced ? null : <CloseToProfileButton />;
});

/** Leaves the last two screens of the stack that the button stands in. */
export function CloseTo2StepsBack() {
  const navigation = useScreenNavigation();
  // With three screens in the stack and the cross on the third, a press leads to the first. With
  // two it also ends at the first, since pop keeps the bottom screen of a stack.
  return <CloseButtonInternal onPress={() => navigation.dispatch(StackActions.pop(2))} />;
}
