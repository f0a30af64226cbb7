import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { NavigationService } from '@/navigation/NavigationService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { accountOf, shoppers } from '@/testing/shoppers';
import { EditProfileInfoScreen } from '../screens/EditProfileInfoScreen';
import { MyAccountScreen } from '../screens/MyAccountScreen';

const { layla } = shoppers;
const field = (testId: string) => screen.findByTestId<HTMLInputElement>(testId);
const readings = () =>
  sandbox.shared.requests.filter(
    ({ method, path }) => method === 'GET' && /users\/current$|customers\/\d+$/.test(path),
  ).length;

test('a profile change from another phone is shown, and kept when this phone saves', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  const account = accountOf(layla);
  const others = { editProfileInfo: EditProfileInfoScreen, home: () => null };
  await renderScreen(MyAccountScreen, { store: phone.store, others });
  await waitFor(() => expect(screen.getByTestId('txtGreeting').textContent).toContain(layla.firstName));

  await act(async () => NavigationService.navigationToScreen('home'));
  account.firstName = 'Amal';
  const before = readings();
  await act(async () => NavigationService.goBack());
  await waitFor(() => expect(screen.getByTestId('txtGreeting').textContent).toContain('Amal'));
  expect(readings() - before).toBe(1);

  account.firstName = 'Huda';
  await act(async () => NavigationService.navigationToScreen('editProfileInfo'));
  fireEvent.change(await field('txtLastName'), { target: { value: 'Typed' } });
  await waitFor(async () => expect((await field('txtFirstName')).value).toBe('Huda'));
  expect((await field('txtLastName')).value).toBe('Typed');
  await act(async () => fireEvent.click(screen.getAllByRole('radio')[0]));
  await act(async () => fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
  await waitFor(() => expect(account).toMatchObject({ firstName: 'Huda', lastName: 'Typed' }));
});

test('a profile change from another phone is kept even if this phone saves before loading it', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  const account = accountOf(layla);
  account.firstName = 'Huda';
  const letThrough = holdAnswers(
    ({ method, url }) => method === 'GET' && /users\/current\b|customers\/\d+\b/.test(url),
  );
  await renderScreen(EditProfileInfoScreen, { store: phone.store, others: { home: () => null } });
  fireEvent.change(await field('txtLastName'), { target: { value: 'Typed' } });
  await act(async () => fireEvent.click(screen.getAllByRole('radio')[0]));
  await act(async () => fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
  expect((await field('txtFirstName')).value).toBe(layla.firstName);
  letThrough();
  await waitFor(() => expect(account).toMatchObject({ firstName: 'Huda', lastName: 'Typed' }));
});
