/*
 * Shows the asset class named by the route, and keeps its last known data on screen once the store
 * no longer has it. The outer screen reads the route and leaves on a customer change; the page
 * inside looks the class up, reports the visit and sets the header title. One animated scroll
 * value links the header title to the scrolling content.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated } from 'react-native';
import { Analytics } from '@components/kit/analytics';
import { NavTitle } from '@components/kit/headers';
import { Screen, ScreenAnimatedTitle } from '@components/kit/screens';
import type { AssetClass } from '@core/backend/reports/portfolio';
import { translateText } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { AssetClassContent } from './assetClass/AssetClassContent';
import { MissingPortfolio } from '@components/screens/customers/MissingPortfolio';
import { type StackScreenProps, useLeaveOnCustomerChange } from '@components/screens/app/stackScreen';

/** The class as it is now, or as it was last: it may be sold while the screen is open. */
function useAssetClass(name: string): AssetClass | undefined {
  const [last, setLast] = useState<AssetClass>();
  const current = (appStore.portfolio && appStore.getAssetClass(name)) ?? last;
  // React allows a state change during render if a condition ends it: the next pass finds both
  // equal. This needs `getAssetClass` to return the same object for unchanged data, since a new
  // one on each call would render without end.
  if (current !== last) setLast(current);
  return current;
}

/** One asset class: its share, its value and its positions. Gone back to with another class, it starts anew. */
export const AssetClassDetailScreen = observer(function AssetClassDetailScreen({
  navigation,
  route,
}: StackScreenProps<{ assetClass: string }>) {
  useLeaveOnCustomerChange(navigation);
  const name = route.params?.assetClass ?? '';
  // The key remounts the page for another name; otherwise the remembered class would still be the
  // previous one.
  return <AssetClassPage key={name} navigation={navigation} name={name} />;
});

interface AssetClassPageProps extends Pick<StackScreenProps, 'navigation'> {
  /** A translation key. */
  name: string;
}

const AssetClassPage = observer(function AssetClassPage({ navigation, name }: AssetClassPageProps) {
  const { t } = useTranslation();
  const [scrollY] = useState(() => new Animated.Value(0));
  const assetClass = useAssetClass(name);
  useEffect(() => Analytics.event('Portfolio', 'Show asset class detail', name), [name]);

  // A layout effect sets the title before the screen is painted. `t` is not called here, but it
  // changes with the language and so renews the title.
  useLayoutEffect(() => {
    const title = translateText(name);
    navigation.setOptions({
      headerTitle: () => <NavTitle scrollY={scrollY} title={title} inputRange={[45, 50]} />,
    });
  }, [navigation, scrollY, name, t]);

  // With a portfolio but no such class, now or earlier, the screen stays empty; the notice is for
  // a portfolio that is missing itself.
  if (!appStore.portfolio && !assetClass) return <MissingPortfolio />;
  if (!assetClass) return <Screen />;
  return (
    <ScreenAnimatedTitle hideBigTitle title={translateText(name)} scrollY={scrollY}>
      <AssetClassContent assetClass={assetClass} />
    </ScreenAnimatedTitle>
  );
});
