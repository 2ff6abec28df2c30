import { act, fireEvent, screen } from '@testing-library/react-native';
import { openRoutes, renderStep } from '@components/screens/app/renderStep';
import '@core/language/translation';
import type { ServiceResult } from '@core/http/serviceResult';
import { NavigationService } from '@core/navigation/navigationService';
import { userStore } from '@core/stores/userStore';
import { RegisterForm } from './RegisterForm';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

test('nothing leads back while a login is made, and leaving the form ends its sign-in', async () => {
  let answer = (_: ServiceResult) => {};
  const apiCall = jest.fn(() => new Promise<ServiceResult>((resolve) => (answer = resolve)));
  renderStep(
    <RegisterForm
      registration={{ email: 'aino@kovra.example', password: '', customerid: '' }}
      emailDisabled
      isOnboarding={false}
      buttonTitle="Tallenna"
      apiCall={apiCall}
      toNextRoute={() => undefined}
      analyticsCategory=""
      analyticsAction=""
    />,
  );
  fireEvent.changeText(screen.getByLabelText('Salasana'), 'uusi-salasana');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Tallenna' })));
  expect(apiCall).toHaveBeenCalledTimes(1);
  act(NavigationService.goBack);
  expect(openRoutes()).toEqual(['First', 'Step']);

  const isCurrent = userStore.watchSession();
  await act(async () => answer({ success: false }));
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  act(NavigationService.goBack);
  expect(openRoutes()).toEqual(['First']);
  expect(isCurrent()).toBe(false);
});
