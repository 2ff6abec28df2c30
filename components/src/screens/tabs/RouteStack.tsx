import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { TFunction } from 'i18next';
import { type ComponentType, type PropsWithChildren, startTransition, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { defaultStackNavigationOptions } from '@components/kit/headers';
import { screenLayout } from '@components/screens/app/screenLayout';
import { useWasInView } from '@components/screens/app/useWasInView';
import type { TextKey } from '@core/language/translation';
import type { HeaderPreset } from './profileHeaders';

export interface StackRoute {
  name: string;
  /** A function, so that a screen's module runs when the screen is first opened. */
  screen: () => ComponentType<any>;
  preset?: HeaderPreset;
  title?: TextKey;
  /** What this route changes in the preset, or in the options that every stack starts from. */
  adjustments?: NativeStackNavigationOptions;
}

export const headerOptions = (
  { preset, title, adjustments }: StackRoute,
  t: TFunction,
): NativeStackNavigationOptions => ({
  ...preset?.(t),
  ...(title && { title: t(title) }),
  ...adjustments,
});

const Stack = createNativeStackNavigator();

/** By then the home tab stands, news included. */
const HOME_STANDS_MS = 500;

/** What nobody looks at yet must not keep the home tab waiting. */
function AfterHomeTab({ children }: PropsWithChildren) {
  const wasInView = useWasInView();
  const [homeStands, setHomeStands] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setHomeStands(true)), HOME_STANDS_MS);
    return () => clearTimeout(timer);
  }, []);
  return (wasInView || homeStands) && children;
}

const layout: typeof screenLayout = (screen) =>
  screenLayout({ ...screen, children: <AfterHomeTab>{screen.children}</AfterHomeTab> });

/** The screens of one tab, the first one at the bottom. */
export function RouteStack({ routes }: { routes: readonly StackRoute[] }) {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={defaultStackNavigationOptions} screenLayout={layout}>
      {routes.map((route) => (
        <Stack.Screen
          key={route.name}
          name={route.name}
          getComponent={route.screen}
          options={headerOptions(route, t)}
        />
      ))}
    </Stack.Navigator>
  );
}
