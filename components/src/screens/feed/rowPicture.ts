import { useState } from 'react';
import { pictures } from '@assets/pictures';

const { feedProduct1, feedProduct2, feedProduct3, feedProduct4 } = pictures;
const rowPictures = [feedProduct1, feedProduct2, feedProduct3, feedProduct4];

let rowsShown = 0;

function nextPicture() {
  rowsShown += 1;
  return rowPictures[rowsShown % rowPictures.length];
}

/** Rows take turns with the pictures in the order in which they first show, and keep what they got. */
export function useRowPicture() {
  const [picture] = useState(nextPicture);
  return picture;
}
