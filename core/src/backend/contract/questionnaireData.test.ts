import { toCustomerBasicInfo } from '@core/backend/customer/basicInfo';
import { toQuestionnaireData } from './questionnaireData';

/** Drawn as it came, it would be a country without a name, or a purpose that counts as ticked and can't be seen. */
test('an entry that is null is no answer', () => {
  const transactions = {
    monthlyForeignMoneyTransfersCountries: ['SE', null],
    purposeOfForeignMoneyTransfers: [null],
    intendedUseOfCash: [null, 'SaleOfAssets'],
  } as object;
  const info = toCustomerBasicInfo({
    customer: {},
    basicInfo: { privateCustomerMonetaryTransactionsInKovra: transactions },
  });
  expect(toQuestionnaireData(info)).toMatchObject({
    monthlyForeignMoneyTransfersCountry: [{ code: 'SE', name: 'countryCode.SE' }],
    purposeOfForeignMoneyTransfers: [],
    intendedUseOfCash: ['SaleOfAssets'],
  });
});
