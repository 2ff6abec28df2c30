/*
 * Runs a small navigation stack of two screens inside a bordered box, to show headers and moving
 * titles as they are in use. The first screen leads to the second through `NavigationService`, and
 * the second names the first as its next screen, so one can go round. That service works through
 * `navigationRef`, which is attached to the container here. The container's `documentTitle` is
 * off, so moving between screens leaves the browser tab's title alone.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useLayoutEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BoxWithPaddingMargin } from '@components/kit/boxes';
import { UiButton } from '@components/kit/buttons';
import { defaultStackNavigationOptions, NavTitle } from '@components/kit/headers';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenAnimatedTitle } from '@components/kit/screens';
import { DoneScreen, SuccessMessage } from '@components/kit/statusViews';
import { Paragraph } from '@components/kit/text';
import { ROUTE_FEEDBACK, ROUTE_FEEDBACK_DONE } from '@core/constants/HomeRoutes';
import { navigationRef, NavigationService } from '@core/navigation/navigationService';

/**
 * Made once, outside the components: a navigator created during a render would be a new component
 * each time and lose its screens' state.
 */
const Stack = createNativeStackNavigator();

/**
 * The screen and its header share one scroll position: `ScreenAnimatedTitle` and `NavTitle` both
 * get `scrollY`. The four boxes give the page some length to scroll.
 */
function TitledScreen({ navigation }: NativeStackScreenProps<ParamListBase>) {
  const { t } = useTranslation();
  // The initializer makes the animated value once and state keeps it, so header and content hold
  // the same object across renders.
  const [scrollY] = useState(() => new Animated.Value(0));
  const title = t('portfolio.text');
  // A layout effect sets the header before the screen is painted, so the route's name does not
  // flash up there first. It runs again when `title` changes, as it does with the language.
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <NavTitle scrollY={scrollY} title={title} /> });
  }, [navigation, scrollY, title]);
  return (
    <ScreenAnimatedTitle title={title} scrollY={scrollY}>
      <PaddingHorizontal>
        <UiButton title="DoneScreen" onPress={() => NavigationService.navigate(ROUTE_FEEDBACK_DONE)} />
        {[1, 2, 3, 4].map((number) => (
          <BoxWithPaddingMargin key={number} style={{ marginTop: 24 }}>
            <Paragraph>{t('validation.error-apologize-part1')}</Paragraph>
          </BoxWithPaddingMargin>
        ))}
      </PaddingHorizontal>
    </ScreenAnimatedTitle>
  );
}

/**
 * Returns to the route of the first screen, which closes the circle.
 */
const Done = () => (
  <DoneScreen nextScreen={ROUTE_FEEDBACK}>
    <SuccessMessage title="SuccessMessage" />
  </DoneScreen>
);

/** A stack as on a phone: scroll to see the title move into the header. */
export const ScreenGallery = () => (
  <View style={{ height: 640, borderWidth: 1 }}>
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={defaultStackNavigationOptions}>
        <Stack.Screen name={ROUTE_FEEDBACK} component={TitledScreen} />
        <Stack.Screen name={ROUTE_FEEDBACK_DONE} component={Done} options={{ title: 'DoneScreen' }} />
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);
