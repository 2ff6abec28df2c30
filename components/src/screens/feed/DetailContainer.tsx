import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { boxPadding } from '@components/kit/boxes';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

/** What an entry shows on request, under a rule from one side of its box to the other. */
export const DetailContainer = ({ children }: PropsWithChildren) => (
  <>
    <View style={styles.rule} />
    <View style={{ rowGap: Spacing.S8 }}>{children}</View>
  </>
);

const styles = StyleSheet.create({
  rule: {
    height: 1,
    marginVertical: Spacing.S16,
    marginHorizontal: -boxPadding,
    backgroundColor: Colors.border,
  },
});
