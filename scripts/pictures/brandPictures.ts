import { kovraLetters } from '../../components/src/icons/kovraLetters';
import { land, type Canvas, type Crest } from './landscape';
import { box, disc, place, shape } from './svg';
import { town, type Scene } from './scenes';

const brown = '#473729';

/** The first letter of the word mark, 13 by 16 units, around its middle. */
function initial(color: string): string {
  return place(shape(kovraLetters[0], color), -6.5, -15);
}

const rise: Crest = [0.82, 0.72, 0.8, 0.66];
const swell: Crest = [0.92, 0.9, 0.93, 0.82];

export const iconBackground = (canvas: Canvas) =>
  box(0, 0, canvas.width, canvas.height, ['#00AADA', '#2BC9AF']) +
  land(canvas, rise, ['#1FB4A9', '#17A79F']) +
  land(canvas, swell, ['#149C98', '#0F8F8E']);

/** Android cuts its icons to shape: only the middle two thirds are sure to show. */
export const iconForeground = ({ width, height }: Canvas) =>
  place(initial('#FFFFFF'), width / 2, height / 2, { scale: height / 38 });

export const appIcon = (canvas: Canvas) =>
  iconBackground(canvas) +
  place(initial('#FFFFFF'), canvas.width / 2, canvas.height / 2, { scale: canvas.height / 32 });

export const notificationIcon = ({ width, height }: Canvas) =>
  place(initial('#FFFFFF'), width / 2, height / 2, { scale: height / 23 });

const wordMark = place(shape(kovraLetters.join(''), brown), -43, -15);

/** Android shows no more than this while the app opens, cut to a circle of two thirds. */
export const splashLogo = ({ width, height }: Canvas) =>
  place(wordMark, width / 2, height / 2, { scale: width / 150 });

export const splash = (canvas: Canvas) =>
  box(0, 0, canvas.width, canvas.height, '#F7F7F7') +
  land(canvas, rise, '#EDF4F2') +
  land(canvas, swell, '#E3EFEC') +
  place(wordMark, canvas.width / 2, canvas.height * 0.45, { scale: canvas.width / 215 });

/** A still picture that promises a film. */
export const film: Scene = (canvas, tone) =>
  town(canvas, tone) +
  disc(canvas.width / 2, canvas.height / 2, 30, '#FFFFFF', 0.92) +
  place(shape('M-8 -12L13 0L-8 12Z', tone.near), canvas.width / 2, canvas.height / 2);
