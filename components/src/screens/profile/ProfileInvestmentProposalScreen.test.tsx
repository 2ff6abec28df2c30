/*
 * Checks that a saved plan without content leads to the retry view instead of an empty chart.
 */
import { render, screen } from '@testing-library/react-native';
import type { AppStoreServices } from '@core/backend/appStoreServices';
import type { Customer } from '@core/backend/customer/customer';
import { toInvestmentProposalFromSaved } from '@core/backend/customer/investmentProposal';
import '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { ProfileInvestmentProposalScreen } from './ProfileInvestmentProposalScreen';

test('an empty reply is no plan', async () => {
  // Only the one call that the screen makes is supplied. It runs an empty object through the real
  // conversion, so that is tested too.
  appStore.connect({
    getInvestmentProposalSaved: async () => toInvestmentProposalFromSaved({} as never),
  } as unknown as AppStoreServices);
  appStore.setCustomer({ customerId: 1, isDiscretionary: true } as Customer);
  // The listener returns a function, as callers expect one for unsubscribing.
  const navigation = { addListener: () => () => undefined, setOptions: () => undefined };
  render(<ProfileInvestmentProposalScreen navigation={navigation as never} route={{}} />);
  // The reply is asynchronous, so the text is waited for. It is the Finnish for "Try again".
  expect(await screen.findByText('Yritä uudelleen')).toBeTruthy();
});
