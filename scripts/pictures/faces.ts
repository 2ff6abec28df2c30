/*
 * Draws three faces and a portrait as strings of SVG. The coordinates are fixed and take no
 * canvas, so the sizes in pictureFiles have to stay at 50 and 112 units.
 */
import { box, disc, line, shape } from './svg';

const brown = '#473729';
const red = '#FF5A4A';

/** Faces for rating the app, 50 units wide. */
function face(features: string): string {
  // A radius of 23 around 25 leaves 2 units free on each side.
  return disc(25, 25, 23, ['#FFDD9A', '#FFBC66']) + features;
}

/**
 * Both eyes sit 8 units from the middle line at 25.
 */
const eyes = disc(17, 21, 2.7, brown) + disc(33, 21, 2.7, brown);

/**
 * Only the middle moves with x; the heart is about as high as 14.4 to 27.4, at the level of the
 * eyes it replaces.
 */
const heart = (x: number) =>
  shape(
    `M${x} 27.4C${x - 9} 21.6 ${x - 6.8} 14.4 ${x - 3.2} 14.4C${x - 1.6} 14.4 ${x - 0.4} 15.4 ${x} 16.6C${x + 0.4} 15.4 ${x + 1.6} 14.4 ${x + 3.2} 14.4C${x + 6.8} 14.4 ${x + 9} 21.6 ${x} 27.4Z`,
    red,
  );

export const neutral = () => face(eyes + line('M17.5 33H32.5', brown, 2.6));

export const happy = () => face(eyes + line('M15.5 30.5C19 37 31 37 34.5 30.5', brown, 2.6));

export const veryHappy = () =>
  face(heart(16.2) + heart(33.8) + shape('M14.5 30.5H35.5C34.5 44.2 15.5 44.2 14.5 30.5Z', brown));

/** Somebody from the bank, 112 units wide. Round frames cut off the corners. */
export const portrait = () =>
  box(0, 0, 112, 112, ['#DDEBEF', '#A9C7D0']) +
  shape('M8 112C10 86 34 78 56 78S102 86 104 112Z', '#27485A') +
  shape('M46 66H66V82L56 92L46 82Z', '#E9B995') +
  disc(56, 48, 22, '#F4CBA8') +
  shape('M33 50C30 24 44 18 58 19S83 28 79 52C76 42 70 36 60 35S38 38 33 50Z', '#5A3B2A') +
  disc(48, 50, 2.2, brown) +
  disc(64, 50, 2.2, brown) +
  line('M49 59C52 63 60 63 63 59', '#A8604A', 2);
