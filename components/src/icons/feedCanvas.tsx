/*
 * Gives the feed's pictograms a shared frame and line style: Pictogram places a canvas in its row,
 * and Lines draws shapes as light brown strokes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Canvas, Outline } from '@components/icons/canvas';
import { useLayout } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';

export const lightBrown = '#D8D2C9';

interface PictogramProps {
  width: number;
  height: number;
  children: ReactNode;
}

/** Keeps a feed pictogram off the edge of its row. */
export function Pictogram({ width, height, children }: PictogramProps) {
  // On layouts that are not small the padding comes on top of the margin, so the left gap is twice
  // S16 and the right one S16.
  const { isNonSmall } = useLayout();
  return (
    <View style={[styles.frame, isNonSmall && styles.inset]}>
      <Canvas width={width} height={height}>
        {children}
      </Canvas>
    </View>
  );
}

export function Lines({ width = 2, children }: { width?: number; children: ReactNode }) {
  return (
    <Outline color={lightBrown} width={width}>
      {children}
    </Outline>
  );
}

const styles = StyleSheet.create({
  frame: { marginLeft: Spacing.S16 },
  inset: { paddingHorizontal: Spacing.S16 },
});
