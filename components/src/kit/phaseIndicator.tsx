import { getHeaderTitle, Header } from '@react-navigation/elements';
import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@core/constants/Colors';
import { FlexRow } from './layout';
import { PhaseStore } from './phaseStore';
import { useScreenReaderTexts } from './screenReaderTexts';

/** A line along the bottom edge of what holds it, as long as the questions have come. */
export const PhaseIndicator = observer(function PhaseIndicator() {
  const { phase, phaseCount } = PhaseStore;
  const { progress } = useScreenReaderTexts();
  if (phase === 0) return null;
  const done = Math.min(phase / phaseCount, 1) * 100;
  return (
    <FlexRow
      accessible
      role="progressbar"
      aria-label={progress}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(done)}
      style={styles.line}
    >
      <View style={[styles.part, { flex: done, borderTopColor: Colors.primary }]} />
      <View style={[styles.part, { flex: 100 - done }]} />
    </FlexRow>
  );
});

/** As high as the headers that Android draws itself. */
const ANDROID_HEADER_HEIGHT = 56;

function StackHeader({ options, route, back }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const height = Platform.OS === 'android' ? { height: ANDROID_HEADER_HEIGHT + top } : undefined;
  return (
    <Header
      {...options}
      back={back}
      title={getHeaderTitle(options, route.name)}
      headerStyle={[options.headerStyle, height]}
      // On iPhones it would keep room for a text beside the arrow, and cut the title for it.
      headerBackButtonDisplayMode="minimal"
    />
  );
}

export const HeaderWithPhaseIndicator = (props: NativeStackHeaderProps) => (
  <View>
    <StackHeader {...props} />
    <PhaseIndicator />
  </View>
);

/** For the stacks and screens that show how far the questions have come, over the default options. */
export const phaseHeaderOptions: NativeStackNavigationOptions = {
  header: HeaderWithPhaseIndicator,
  headerTransparent: false,
  headerStyle: { backgroundColor: Colors.background },
};

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, right: 0, bottom: -2 },
  part: { borderTopWidth: 2, borderTopColor: Colors.border },
});
