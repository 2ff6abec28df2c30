import { CommonActions, useNavigation as useScreenNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { questionRoutes } from './questionRoutes';
import { RouteStack } from './RouteStack';

/** The way of a new customer. Whoever leaves it, signed in or not, finds no way back into its middle. */
export function QuestionNavigator() {
  const navigation = useScreenNavigation<StackScreenProps['navigation']>();
  const { key } = useRoute();
  useEffect(
    () =>
      navigation.addListener('blur', () =>
        navigation.dispatch((state) => {
          const routes = state.routes.filter((route) => route.key !== key);
          return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
        }),
      ),
    [navigation, key],
  );
  return <RouteStack routes={questionRoutes} />;
}
