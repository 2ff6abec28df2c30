import type { TFunction } from 'i18next';
import type { TextKey } from '@core/language/translation';

/** The lowest difference of each step, upwards. */
const steps: readonly [from: number, key: TextKey][] = [
  [0.02, 'risklevel.raise-significantly'],
  [0.01, 'risklevel.raise-somewhat'],
  [Number.MIN_VALUE, 'risklevel.raise-little'],
  [0, 'risklevel.stays-same'],
  [-0.01, 'risklevel.decreases-little'],
  [-0.02, 'risklevel.decreases-somewhat'],
  [-Infinity, 'risklevel.decreases-significantly'],
];

/** How an order changes the portfolio's risk; no text while a volatility is unknown. */
export function riskChangeText(
  actualVolatility: number | undefined,
  simulatedVolatility: number | undefined,
  isWithdrawal: boolean,
  t: TFunction,
): string | undefined {
  const difference = (simulatedVolatility ?? NaN) - (actualVolatility ?? NaN);
  const step = steps.find(([from]) => difference >= from);
  const action = t(isWithdrawal ? 'app.lastupdates.withdraw' : 'invest.investment');
  return step && t(step[1], { action });
}
