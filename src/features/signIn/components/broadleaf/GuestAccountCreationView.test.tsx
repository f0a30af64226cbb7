import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { LocaleService } from '@/i18n/LocaleService';
import { renderScreen, startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { GuestAccountCreationView } from './GuestAccountCreationView';

async function createAccount(emailAddress: string) {
  await LocaleService.setLocale({ country: 'kw' });
  configuration.use({ ...configuration.current(), shouldEnableGuestOtpVerificationOvantiFlow: false });
  const store = startStore();
  const onSuccess = vi.fn();
  const order = { name: 'Noor  Al Salem', emailAddress, totalLoyaltyPoints: 12 };
  await renderScreen(() => <GuestAccountCreationView data={order} canJoinOvanti onSuccess={onSuccess} />, {
    store,
  });
  const type = (id: string, value: string) => fireEvent.change(screen.getByTestId(id), { target: { value } });
  type('txtEnterPassword', 'Blue Sky 2024!');
  type('txtMobileNumber', '51112233');
  await act(async () => fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
  return onSuccess;
}

test('a guest can create an account with the name and e-mail address of the order', async () => {
  const onSuccess = await createAccount('noor@shopper.example');
  await waitFor(() => expect(onSuccess).toHaveBeenCalledOnce());
  expect(onSuccess).toHaveBeenCalledWith(expect.objectContaining({ user_type: 'registered' }));
  expect(sandbox.shared.rows('people')[0]).toMatchObject({
    name: 'Noor Al Salem',
    password: 'Blue Sky 2024!',
    email: 'noor@shopper.example',
    mobile: '+96551112233',
  });
});

test('a guest whose e-mail address has an account is offered to reset its password', async () => {
  const onSuccess = await createAccount(shoppers.layla.email);
  await screen.findByText('Forgot your password?');
  expect(onSuccess).not.toHaveBeenCalled();
});

test.each([
  [12, false, true],
  [12, true, false],
  [0, false, false],
])(
  'an order that earns %s points, of gift cards: %s, promises points: %s',
  async (points, ofGiftCards, isTold) => {
    const order = { name: 'Noor', emailAddress: 'noor@shopper.example', totalLoyaltyPoints: points };
    const view = () => (
      <GuestAccountCreationView data={order} fromGiftCard={ofGiftCards} canJoinOvanti onSuccess={vi.fn()} />
    );
    await renderScreen(view, { store: startStore() });
    expect(screen.queryByText(/this order earns you/) !== null).toBe(isTold);
  },
);
