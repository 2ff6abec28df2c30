/*
 * Draws a back arrow at the top left that goes to the welcome route by name, not to whichever
 * screen was open before. Its position is absolute, 10 below the safe area: with an inset of 44 it
 * stands at 54.
 */
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconBack } from '@components/icons/MainIcons';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { ROUTE_WELCOME } from '@core/constants/AppRoutes';
import { NavigationService } from '@core/navigation/navigationService';

export function BackToWelcomeButton({ color }: { color?: string }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <UiTouchable
      accessibilityLabel={t('button.back')}
      onPress={() => NavigationService.navigate(ROUTE_WELCOME)}
      style={{ position: 'absolute', top: top + 10, left: Spacing.S24 }}
    >
      <IconBack color={color} />
    </UiTouchable>
  );
}
