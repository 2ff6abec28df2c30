import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { RouteName } from '@core/navigation/routeParams';
import { navigationRef, NavigationService } from '@core/navigation/navigationService';
import { PaymentBankScreen } from './PaymentBankScreen';
import type { BankPaymentSteps } from './useBankPayment';

let mockPayment: BankPaymentSteps;
// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names begin with `mock`, so `mockPayment` must keep that prefix.
jest.mock('./BankSelection', () => ({
  BankSelection: (steps: BankPaymentSteps) => {
    mockPayment = steps;
    return null;
  },
}));

const Stack = createNativeStackNavigator();
const Nothing = () => null;
/**
 * 'Portfolio' must stay first: the navigator starts on its first screen, and each expected stack
 * begins with it.
 */
const others = [
  'Portfolio',
  'PortfolioPaymentSum',
  'PortfolioBankTransfer',
  'PortfolioPaymentConfirm',
  'PortfolioPaymentInformation',
  'FundsIntro',
] as const;

const { navigate, goBack, popToTop } = NavigationService;
const open = (name: (typeof others)[number]) => () => navigate(name);

// Each case starts from Portfolio, PortfolioPaymentSum, PortfolioPaymentBank. Pages of the same
// payment are closed, but an unrelated page on top stays, as FundsIntro does. In the last case a
// new PortfolioPaymentSum stays too, although the finished payment had a page of the same name.
test.each<[where: string, meanwhile: (() => void)[], expected: RouteName[]]>([
  ['the banks', [], ['Portfolio']],
  ['the page for a transfer', [open('PortfolioBankTransfer')], ['Portfolio']],
  ['the code of a fund order', [open('PortfolioPaymentConfirm')], ['Portfolio']],
  [
    'the page for a transfer that the code has opened',
    [popToTop, open('PortfolioPaymentInformation')],
    ['Portfolio'],
  ],
  ['the sum', [goBack], ['Portfolio']],
  [
    'what was opened on top of the code',
    [open('PortfolioPaymentConfirm'), open('FundsIntro')],
    ['Portfolio', 'FundsIntro'],
  ],
  ['the next payment', [popToTop, open('PortfolioPaymentSum')], ['Portfolio', 'PortfolioPaymentSum']],
])('a payment confirmed at %s', (_, meanwhile, expected) => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {others.map((name) => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
        <Stack.Screen name="PortfolioPaymentBank" component={PaymentBankScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(open('PortfolioPaymentSum'));
  act(() => navigate('PortfolioPaymentBank'));
  // Taken before the moves, since some of them remove the bank step; the answer then arrives
  // through the callback of a screen that is gone.
  const { onSuccess } = mockPayment;
  meanwhile.forEach((step) => act(step));
  act(onSuccess);
  expect(navigationRef.getRootState()!.routes.map(({ name }) => name)).toEqual(expected);
});
