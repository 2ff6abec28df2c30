/*
 * Checks that the line for copying the bar code appears only when the reply has one. The
 * translations are imported because the line is found by its Finnish text.
 */
import { render, screen } from '@testing-library/react-native';
import { getPaymentMeta } from '@core/backend/payments/paymentsService';
import '@core/language/translation';
import { PaymentInfoSection } from './PaymentInfoSection';

jest.mock('@core/backend/payments/paymentsService');

test.each([
  ['1234', 1],
  [null, 0],
])('with the bar code %s there are %d lines that copy it', async (barCode, lines) => {
  // Waiting for the reference matters for the null case: during loading there are no lines either.
  const meta = { accountNumber: 'FI21 1234 5600 0007 85', reference: '12 58491', barCode };
  jest.mocked(getPaymentMeta).mockResolvedValue(meta);
  render(<PaymentInfoSection isConsultative={false} />);
  await screen.findByText(meta.reference);
  expect(screen.queryAllByText('Kopioi virtuaalinen viivakoodi')).toHaveLength(lines);
});
