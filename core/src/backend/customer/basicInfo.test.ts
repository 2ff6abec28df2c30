/*
 * Checks how toCustomerBasicInfo fills gaps in a reply, using two tables of partial records. The
 * first table covers home and postal addresses, the second tax countries and the answers derived
 * from them. In both, the untested half of the reply is an empty object, so the conversion must
 * also cope with that.
 */
import { toCustomerBasicInfo } from './basicInfo';
import type { BasicInfoReply } from './basicInfoReply';

/**
 * The country is blank on purpose: the tests expect "FI" in its place.
 */
const home = { street: 'Kalliolinnantie 4', postalCode: '00140', city: 'Helsinki', country: '' };

// The last column is true only where both streets are present and differ.
test.each<[string, BasicInfoReply['customer'], string, string, boolean]>([
  ['no address at all', { address: null, postalAddress: null }, '', '', false],
  ['a postal address alone', { postalAddress: { street: 'PL 12' } }, '', 'PL 12', false],
  ['the same street twice', { address: home, postalAddress: home }, home.street, home.street, false],
  ['an address without a street', { address: { city: 'Espoo' } }, '', '', false],
  ['two streets', { address: home, postalAddress: { street: 'PL 12' } }, home.street, 'PL 12', true],
])('%s', (_, customer, street, postStreet, isPostAddress) => {
  const record = toCustomerBasicInfo({ customer, basicInfo: {} }).customer;
  expect(record.address).toMatchObject({ street, country: 'FI' });
  expect(record.postAddress).toMatchObject({ street: postStreet, country: 'FI' });
  expect(record.isPostAddress).toBe(isPostAddress);
});

// A country counts only with its tax number, except Finland. Extra countries and numbers pair up
// by position: in "DE,FR" with "2", DE gets the number and FR drops out.
test.each<[string, BasicInfoReply['basicInfo'], string[], string, string]>([
  ['nothing', {}, [], 'OnlyAbroad', ''],
  ['Finland needs no number', { taxCountry1: 'FI', tin1: null }, ['FI'], 'OnlyFinland', 'No'],
  ['Sweden does', { taxCountry1: 'SE', tin1: '' }, [], 'OnlyAbroad', ''],
  [
    'Finland and the United States',
    { taxCountry1: 'FI', taxCountry2: 'US', tin2: '123' },
    ['FI', 'US'],
    'FinlandAndAbroad',
    'Yes',
  ],
  [
    'further countries keep their own number',
    { taxCountry1: 'SE', tin1: '1', extraTaxCountries: 'DE,FR', extraTins: '2' },
    ['SE', 'DE'],
    'OnlyAbroad',
    'No',
  ],
])('tax countries: %s', (_, basicInfo, countries, taxationChoise, isUnderUsTaxation) => {
  const { requlatoryQuestions } = toCustomerBasicInfo({ customer: {}, basicInfo });
  expect(requlatoryQuestions.taxationCountries.map(({ country }) => country)).toEqual(countries);
  expect(requlatoryQuestions).toMatchObject({ taxationChoise, isUnderUsTaxation });
});
