import { disc, line, shape } from './svg';

const brown = '#473729';
const red = '#FF5A4A';

/** Faces for rating the app, 50 units wide. */
function face(features: string): string {
  return disc(25, 25, 23, ['#FFDD9A', '#FFBC66']) + features;
}

const eyes = disc(17, 21, 2.7, brown) + disc(33, 21, 2.7, brown);

const heart = (x: number) =>
  shape(
    `M${x} 27.4C${x - 9} 21.6 ${x - 6.8} 14.4 ${x - 3.2} 14.4C${x - 1.6} 14.4 ${x - 0.4} 15.4 ${x} 16.6C${x + 0.4} 15.4 ${x + 1.6} 14.4 ${x + 3.2} 14.4C${x + 6.8} 14.4 ${x + 9} 21.6 ${x} 27.4Z`,
    red,
  );

export const neutral = () => face(eyes + line('M17.5 33H32.5', brown, 2.6));

export const happy = () => face(eyes + line('M15.5 30.5C19 37 31 37 34.5 30.5', brown, 2.6));

export const veryHappy = () =>
  face(heart(16.2) + heart(33.8) + shape('M14.5 30.5H35.5C34.5 44.2 15.5 44.2 14.5 30.5Z', brown));
