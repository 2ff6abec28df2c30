import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { pictures } from '@assets/pictures';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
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
    <BackgroundPicture
      source={picture}
      resizeMode="cover"
      style={[styles.band, { height: isWide ? wideHeight : 135 }]}
    >
      {children}
    </BackgroundPicture>
  );
}

const styles = StyleSheet.create({
  band: {
    justifyContent: 'flex-end',
    padding: Spacing.S16,
    overflow: 'hidden',
    borderTopLeftRadius: BorderRadius.default,
    borderTopRightRadius: BorderRadius.default,
  },
});
