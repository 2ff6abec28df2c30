import { type ReactNode, useState } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import { pictures } from '@assets/pictures';
import { useLayout } from '@components/kit/layout';
import { BorderRadius, Spacing } from '@components/kit/tokens';

const { feedProduct1, feedProduct2, feedProduct3, feedProduct4 } = pictures;
const rowPictures = [feedProduct1, feedProduct2, feedProduct3, feedProduct4];

let rowsShown = 0;

function nextPicture() {
  rowsShown += 1;
  return rowPictures[rowsShown % rowPictures.length];
}

/** Rows take turns with the pictures in the order in which they first show, and keep what they got. */
function useRowPicture() {
  const [picture] = useState(nextPicture);
  return picture;
}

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
