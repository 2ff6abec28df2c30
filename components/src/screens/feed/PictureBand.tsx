import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import { useLayout } from '@components/kit/layout';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { useRowPicture } from './rowPicture';

interface PictureBandProps {
  /** Where there is room for a higher band than a phone's. */
  wideHeight: number;
  children?: ReactNode;
}

/** The picture on top of an article's row. */
export function PictureBand({ wideHeight, children }: PictureBandProps) {
  const { isWide } = useLayout();
  const picture = useRowPicture();
  return (
    <ImageBackground
      source={picture}
      resizeMode="cover"
      style={[styles.band, { height: isWide ? wideHeight : 135 }]}
    >
      {children}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  band: {
    // Without it a browser shows the picture in its own width.
    width: '100%',
    justifyContent: 'flex-end',
    padding: Spacing.S16,
    overflow: 'hidden',
    borderTopLeftRadius: BorderRadius.default,
    borderTopRightRadius: BorderRadius.default,
  },
});
