import { getHeaderTitle, Header } from '@react-navigation/elements';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { FlexRow } from './layout';
import { PhaseStore } from './phaseStore';

/** A line along the bottom edge of what holds it, as long as the questions have come. */
export const PhaseIndicator = observer(function PhaseIndicator() {
  const { phase, phaseCount } = PhaseStore;
  if (phase === 0) return null;
  const done = Math.min(phase / phaseCount, 1) * 100;
  return (
    <FlexRow
      role="progressbar"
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

/** The `header` option of the stacks that ask questions. */
export const HeaderWithPhaseIndicator = ({ options, route, back }: NativeStackHeaderProps) => (
  <View>
    <Header {...options} back={back} title={getHeaderTitle(options, route.name)} />
    <PhaseIndicator />
  </View>
);

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, right: 0, bottom: -2 },
  part: { borderTopWidth: 2, borderTopColor: Colors.border },
});
