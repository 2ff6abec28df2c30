/*
 * Checks the slices that both pie components hand to PercentagePie, and the SVG paths that come of
 * them. Values are rounded up and have a floor of 2, so 54.7 becomes 55 while 0.3 becomes 2 and
 * stays visible.
 */
import { render, screen } from '@testing-library/react-native';
import { Path } from 'react-native-svg';
import { assetClassColors, Colors } from '@core/constants/Colors';
import { PercentagePie } from './PercentagePie';
import { PercentagePieAsset } from './PercentagePieAsset';
import { PercentagePieWithNumber } from './PercentagePieWithNumber';

/**
 * Pairs the size of a slice with the colour at the same index, as PercentagePie receives them.
 */
const slices = () => {
  const { data, colorScale } = screen.UNSAFE_getByType(PercentagePie).props;
  return data.map(({ y }: { y: number }, index: number) => [y, colorScale[index]]);
};

test('one share among all: largest first, the tiny one visible and marked', () => {
  const percentages = [0.3, 45, 54.7];
  render(<PercentagePieWithNumber percentages={percentages} percentage={0.3} theme="white" />);
  expect(slices()).toEqual([
    [55, Colors.white40],
    [45, Colors.white40],
    [2, Colors.white],
  ]);
  expect(screen.getByText('< 1 %')).toBeTruthy();
  // The caller's array must keep its order, although the slices are sorted.
  expect(percentages).toEqual([0.3, 45, 54.7]);
});

test('asset classes in their colours; an overdrawn one has no slice', () => {
  const assetClasses = [
    { id: 'A', percentage: 59.2 },
    { id: 'X', percentage: 43.1 },
    { id: 'C', percentage: -2.3 },
  ];
  render(<PercentagePieAsset assetClasses={assetClasses} />);
  expect(slices().slice(0, 2)).toEqual([
    [60, assetClassColors.A],
    [44, Colors.text],
  ]);
  expect(screen.UNSAFE_getAllByType(Path)).toHaveLength(2);
});

test('a single class closes the ring', () => {
  render(<PercentagePieAsset assetClasses={[{ id: 'A', percentage: 100 }]} size={100} />);
  // A full ring needs two half arcs, as an SVG arc that ends where it starts draws nothing. Size
  // 100 gives the radius of 50.
  const [outer] = screen.UNSAFE_getByType(Path).props.d.split('Z');
  expect(outer).toContain('M0,-50A50,50,0,1,1,0,50A50,50,0,1,1,0,-50');
});
