/*
 * Shows the notice that a confirmation has failed, with one button that leads on. The route
 * parameters supply the header title and the route behind the button, so the screen needs to know
 * nothing of the flow it closes. The notice is a component of its own, placed in a scroll view
 * beside the button.
 */
import { useNavigation as useScreenNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconWarning } from '@components/icons/MainIcons';
import { ButtonAbsolute, fadingStripHeight } from '@components/kit/buttons';
import { isNarrowDevice } from '@components/kit/layout';
import { Screen } from '@components/kit/screens';
import { UiScrollView } from '@components/kit/scrollViews';
import { Paragraph, TextBold } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import type { ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL } from '@core/constants/PortfolioRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import type { RouteParams } from '@core/navigation/routeParams';

/**
 * Takes no props and reads no route parameters, so it does not depend on the screen around it.
 */
export function ContractUnsuccesfulContent() {
  const { t } = useTranslation();
  return (
    <View style={styles.content}>
      <IconWarning color={Colors.text} style={{ marginBottom: Spacing.S16 }} />
      <TextBold style={styles.title}>{t('contract.failed-confirmation-title')}</TextBold>
      <Paragraph style={styles.centred}>{t('contract.failed-confirmation-description')}</Paragraph>
    </View>
  );
}

/** Explains why a confirmation has expired. The step that opened it says where the way on leads. */
export function ContractUnsuccessfullScreen() {
  const { t } = useTranslation();
  const navigation = useScreenNavigation();
  // The cast checks nothing at run time: whoever opens this route has to pass navigateTo, while a
  // missing title becomes an empty one.
  const { title = '', navigateTo } = useRoute()
    .params as RouteParams[typeof ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL];

  // A layout effect runs before the paint, so the default header does not flash up first. The back
  // arrow goes, but the swipe back stays on.
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerLeft: () => null, headerRight: () => null, gestureEnabled: true });
  }, [navigation, title]);

  return (
    <Screen>
      <UiScrollView contentContainerStyle={isNarrowDevice() ? styles.narrow : styles.scroll}>
        <ContractUnsuccesfulContent />
      </UiScrollView>
      <ButtonAbsolute title={t('button.close')} onPress={() => NavigationService.navigate(navigateTo)} />
    </Screen>
  );
}

/**
 * The same component under a second name: a change to one shows in both.
 */
export const TwoFactorAuthFailedScreen = ContractUnsuccessfullScreen;

/**
 * Only scroll grows to the full height, which lets the content centre itself vertically. The
 * content's bottom margin leaves out S32 because both containers already pad that much.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 1, paddingVertical: Spacing.S32, paddingHorizontal: Spacing.S24 },
  narrow: { paddingVertical: Spacing.S32, paddingHorizontal: Spacing.S16 },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // A long text scrolls clear of the button.
    marginBottom: fadingStripHeight() - Spacing.S32,
  },
  title: { textAlign: 'center', marginBottom: Spacing.S8 },
  centred: { textAlign: 'center' },
});
