import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Spacing } from '@components/kit/tokens';

/** Holds cards one under the other. */
export const FundGrid = ({ children }: PropsWithChildren) => (
  <View style={{ marginBottom: Spacing.S40 }}>{children}</View>
);
