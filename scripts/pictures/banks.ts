import { kovraLetters } from '../../components/src/icons/kovraLetters';
import type { Canvas } from './landscape';
import { place, shape } from './svg';

const colors = ['#0F6E93', '#2BC9AF', '#00AADA', '#5B618F'];

/** A neutral mark of four quarter rounds, each turned in its own way. */
function mark(turns: string): string {
  const centers = [
    [-9, -9],
    [9, -9],
    [9, 9],
    [-9, 9],
  ];
  return centers
    .map(([x, y], i) =>
      place(shape('M-8 -8H8A16 16 0 0 1 -8 8Z', colors[i]), x, y, { turn: 90 * Number(turns[i]) }),
    )
    .join('');
}

/** A bank's name in plain letters below its mark. */
export const bank =
  (name: string, turns: string) =>
  ({ width, height }: Canvas) =>
    place(mark(turns), width / 2, height / 2 - 14) +
    `<text x="${width / 2}" y="${height / 2 + 30}" text-anchor="middle" font-family="Figtree" font-size="17" fill="#473729">${name}</text>`;

export const ownBank = ({ width, height }: Canvas) =>
  place(shape(kovraLetters.join(''), '#473729'), width / 2 - 51.6, height / 2 - 18, { scale: 1.2 });
