/*
 * Checks what the form does when somebody tries to leave it around a running request. Before each
 * test it is rendered as a step, a password is typed and the button pressed, so a test starts with
 * the request still open. The test then decides the reply and looks at the open routes, the alert
 * and whether the form led on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openRoutes, renderStep } from '@components/screens/app/renderStep';
import '@core/language/translation';
import type { ServiceResult } from '@core/http/serviceResult';
import { NavigationService } from '@core/navigation/navigationService';
import { userStore } from '@core/stores/userStore';
import { RegisterForm } from './RegisterForm';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

/**
 * Holds the resolve of the latest request, which stays pending until a test calls this with a
 * result.
 */
let answer: (result: ServiceResult) => void;
const apiCall = jest.fn(() => new Promise<ServiceResult>((resolve) => (answer = resolve)));
const toNextRoute = jest.fn();

beforeEach(async () => {
  renderStep(
    <RegisterForm
      registration={{ email: 'aino@kovra.example', password: '', customerid: '' }}
      emailDisabled
      isOnboarding={false}
      buttonTitle="Tallenna"
      apiCall={apiCall}
      toNextRoute={toNextRoute}
      analyticsCategory=""
      analyticsAction=""
    />,
  );
  fireEvent.changeText(screen.getByLabelText('Salasana'), 'uusi-salasana');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Tallenna' })));
});

test('nothing leads back while a login is made, and leaving the form ends its sign-in', async () => {
  expect(apiCall).toHaveBeenCalledTimes(1);
  act(NavigationService.goBack);
  expect(openRoutes()).toEqual(['First', 'Step']);

  // Watched only after the request has begun, so a false at the end comes from what happened after
  // that, here from leaving the form.
  const isCurrent = userStore.watchSession();
  // A failed reply ends the submitting and with it the block on going back, which the next step
  // depends on.
  await act(async () => answer({ success: false }));
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  act(NavigationService.goBack);
  expect(openRoutes()).toEqual(['First']);
  expect(isCurrent()).toBe(false);
});

test('a form that was left by its cross leads nowhere, though its login was made', async () => {
  act(() => NavigationService.navigate('First' as never));
  expect(openRoutes()).toEqual(['First']);
  await act(async () => answer({ success: true }));
  expect(toNextRoute).not.toHaveBeenCalled();
});
