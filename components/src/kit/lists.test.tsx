/*
 * Draws list rows, an option box and the notice under a form, and checks what a user or a screen
 * reader gets from them. The rows are tested for the styles that win when several props set the
 * same one, and for the role they announce. The notice is tested with errors and touched fields of
 * several shapes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { AllFormErrors } from './formErrors';
import { ListItem, type ListItemProps } from './lists';
import { BoxCheck } from './optionBoxes';

/**
 * Each row holds a name, the props and the part of the flattened style that must come out. The
 * shadow row sets a border of 3 itself and still ends at 0, because the shadow comes later in the
 * style list.
 */
const rows: [string, ListItemProps, object][] = [
  ['plain', {}, { borderTopWidth: 1, borderBottomWidth: 1, paddingVertical: 16 }],
  ['without dividers', { topDivider: false, bottomDivider: false }, {}],
  ['with a switch', { switchProps: {} }, { paddingVertical: 13 }],
  ['in a shadow', { type: 'shadow', containerStyle: { borderTopWidth: 3 } }, { borderTopWidth: 0 }],
  ['first of a list', { borderTopRadius: true }, { borderTopWidth: 0, borderBottomWidth: 1 }],
];

test.each(rows)('a row %s', (_, props, style) => {
  render(<ListItem title="Säästö 1" {...props} />);
  // The id comes from the title: "Säästö 1" becomes "sst1".
  const row = screen.getByTestId('sst1');
  expect(StyleSheet.flatten(row.props.style)).toMatchObject(style);
});

// An empty array is neither null nor undefined, so it counts as content and keeps the title away.
// The second row has no title to make an id from.
test('the content of a row takes the place of its title, and a row needs neither', () => {
  render(<ListItem title="Title">{[]}</ListItem>);
  expect(screen.queryByText('Title')).toBeNull();
  render(<ListItem />);
});

test('a row is what its role says, also on phones', () => {
  render(<ListItem title="Osto" checkmark onPress={jest.fn()} />);
  screen.getByRole('radio', { name: 'Osto', checked: true });
  // A role given by the caller replaces the radio role, and `false` still has to be announced as
  // unchecked.
  screen.rerender(<ListItem title="Osto" role="checkbox" checkmark={false} onPress={jest.fn()} />);
  screen.getByRole('checkbox', { name: 'Osto', checked: false });
  screen.rerender(<ListItem title="Osto" onPress={jest.fn()} />);
  screen.getByRole('button', { name: 'Osto' });
});

test('an option box reports its value and keeps its text in place when chosen', () => {
  const onPress = jest.fn();
  // The label is a finished text with a colon in it, and has to come through the translation
  // unchanged.
  const option = { value: 'Other', label: 'Muu: mikä?' };
  render(<BoxCheck option={option} isSelected onPress={onPress} />);
  fireEvent.press(screen.getByRole('radio', { name: 'Muu: mikä?', checked: true }));
  expect(onPress).toHaveBeenCalledWith('Other');
});

// The touched field need not be the one with the error: `a` is wrong and `b` touched, and the
// notice shows. Lists are searched for errors, and null, undefined or empty places in them count
// as none.
test.each([
  ['no errors', {}, { a: true }, false],
  ['nothing touched', { a: 'Wrong' }, {}, false],
  ['an error', { a: 'Wrong' }, { b: true }, true],
  ['an error within a list', { receivers: [undefined, { email: 'Wrong' }] }, { a: true }, true],
  ['empty places', { a: null, b: undefined, c: [], d: [undefined] }, { a: true }, false],
])('the notice under a form with %s', (_, errors, touched, shows) => {
  render(<AllFormErrors errors={errors} touched={touched} />);
  expect(screen.queryByText('Tarkista puuttuvat tiedot') !== null).toBe(shows);
});
