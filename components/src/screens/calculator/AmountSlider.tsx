/*
 * Pairs a labelled amount with a slider that moves over the positions of a ladder, not over euros:
 * `positionFromValue` leads in and `valueFromPosition` leads back out.
 */
import { LabelValue, type LabelValueProps } from '@components/kit/labelValues';
import { UiSlider } from '@components/kit/sliders';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { positionFromValue, valueFromPosition } from './amountLadders';

interface AmountSliderProps extends Pick<LabelValueProps, 'label' | 'labelComponent' | 'containerStyle'> {
  /**
   * Needs at least one amount: `getClosest` reduces it without a start value, which throws on an
   * empty array.
   */
  ladder: readonly number[];
  /**
   * An amount between two steps is written as it is, while the slider starts at the closest step.
   */
  amount: number;
  onChange: (amount: number) => void;
}

/** Sets an amount on one of the ladders. */
export const AmountSlider = ({ ladder, amount, onChange, ...label }: AmountSliderProps) => (
  <>
    <LabelValue {...label} value={formatCurrency(amount)} />
    <UiSlider
      aria-label={label.label}
      aria-valuetext={formatCurrency(amount)}
      min={0}
      max={ladder.length - 1}
      step={1}
      initialValue={positionFromValue(ladder, amount)}
      onChange={(position) => onChange(valueFromPosition(ladder, position))}
    />
  </>
);
