/*
 * Checks the text and the colour of signed numbers together, as the two can differ for tiny
 * values.
 */
import { render } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { ColorFormattedNumber } from './numbers';

// -0.004 is written as 0 but keeps the colour of a loss, since the colour follows the value before
// rounding.
test.each([
  [{ value: 12.5, postFix: '%' }, '+12,50 %', Colors.textPrimary],
  [{ value: 0, postFix: '%' }, '0 %', Colors.text],
  [{ value: -0.004, postFix: '%' }, '0 %', Colors.error],
  [{ value: NaN, postFix: '%' }, '0 %', Colors.error],
  [{ value: -1234.5, postFix: '€' }, '-1 234,50 €', Colors.error],
  [{ value: 3, postFix: '€/kk', hidePrefix: true }, '3 €/kk', Colors.textPrimary],
])('%j shows "%s"', (props, text, color) => {
  // `getByText` reads any run of white space as one space, so the kind of space in "-1 234,50 €"
  // is not tested.
  const number = render(<ColorFormattedNumber {...props} />).getByText(text);
  expect(StyleSheet.flatten(number.props.style)).toMatchObject({ color });
});
