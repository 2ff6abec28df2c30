/*
 * Draws texts through `TextDefault` and checks where break marks go in, made visible for the
 * comparison, and which texts stay without them.
 */
import { render, screen } from '@testing-library/react-native';
import { TextDefault } from './text';

// babel-jest lifts this above the imports, so that `TextDefault` draws with the real module.
jest.unmock('./lineBreaks');

// "kuukausisäästötoimeksianto" has 26 letters, so it parts even beside another word, where 20 are
// needed.
test.each([
  ['Distansförsäljningsmeddelandet', 'Distans-försäljnings-meddelandet'],
  ['Salkkutapahtumat', 'Salkku-tapahtumat'],
  ['Uusi kuukausisäästötoimeksianto', 'Uusi kuukausi-säästö-toimeksianto'],
  ['Utländskt skatteregistreringsnummer (TIN)', 'Utländskt skatteregistrerings-nummer (TIN)'],
  ['aino@kovra.example', 'aino@ kovra.example'],
  ['Riikka: riikka.haavikoski@kovra.example', 'Riikka: riikka.haavikoski@ kovra.example'],
])('"%s" may part at its joints, and is read out as it stands', (text, parted) => {
  render(<TextDefault>{text}</TextDefault>);
  const drawn = String(screen.getByLabelText(text).props.children);
  expect(drawn.replace(/\u00ad/g, '-').replace(/\u200b/g, ' ')).toBe(parted);
});

// "Säästösopimus" has 13 letters, one short of the 14 from which a word that stands alone parts.
test.each([
  ['short words', 'Säästösopimus', {}],
  ['words and addresses among others', 'Kuukausisäästö: aino@kovra.example', {}],
  ['copies', 'Distansförsäljningsmeddelandet', { selectable: true }],
  ['titles on a single line', 'Henkilöllisyystodistus', { numberOfLines: 1 }],
])('%s stay whole', (_, text, props) => {
  render(<TextDefault {...props}>{text}</TextDefault>);
  // A single mark in the drawn text would make this exact match fail.
  expect(screen.getByText(text)).toBeOnTheScreen();
});
