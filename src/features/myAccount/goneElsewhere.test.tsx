import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { RequestCallback } from '@/store/request';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { SavedAddresses } from './addressBook/SavedAddresses';
import { MyReviewsScreen } from './screens/MyReviewsScreen';
import { SavedCardsScreen } from './screens/SavedCardsScreen';
import { savedCards } from './services/savedCards';

const { threeCards: shopper } = shoppers;
const press = (button: HTMLElement) => act(async () => fireEvent.click(button));

/** Deletes as another phone would: the page isn't told to read again. */
const deleteElsewhere = (ask: (onCallback: RequestCallback) => { type: string }) =>
  act(() => new Promise<void>((resolve) => phone.store.dispatch(ask(() => resolve()))));
const addresses = () => UserSelector.getUserAddresses(phone.store.getState());
const cards = () => savedCards.read(phone.store.getState());

beforeEach(async () => {
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(shopper.email, shopper.password));
});
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

/** Deletes on the page itself, and only the answer is lost. */
const loseAnswer = (path: string) =>
  void sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });

describe.each([
  [
    'an address',
    SavedAddresses,
    () => `btnDelete_${addresses()[0].id}`,
    (onCallback: RequestCallback) => UserActions.deleteAddress({ id: addresses()[0].id, onCallback }),
    () => `/addresses/${addresses()[0].id}`,
  ],
  [
    'a card',
    SavedCardsScreen,
    () => `btnDelete_${cards()[0].number.slice(-4)}`,
    (onCallback: RequestCallback) => savedCards.remove(cards()[0], onCallback),
    () => `/${cards()[0].id}`,
  ],
])('%s', (_what, Screen, buttonOfFirst, remove, pathOfFirst) => {
  test.each([
    ['another phone has deleted', () => deleteElsewhere(remove)],
    ['was deleted without an answer', async () => loseAnswer(pathOfFirst())],
  ])('that %s goes without a word', async (_how, before) => {
    const told = vi.spyOn(AlertHelper, 'error');
    await renderScreen(Screen, { store: phone.store });
    await screen.findAllByTestId(/^btnDelete_/);
    const button = buttonOfFirst();
    await before();
    await press(screen.getByTestId(button));
    await press(screen.getAllByRole('button', { name: 'Delete' }).at(-1)!);
    await vi.waitFor(() => expect(screen.queryByTestId(button)).toBeNull());
    expect(told).not.toHaveBeenCalled();
    expect(sandbox.shared.faults).toEqual([]);
  });
});

test('a review that was deleted without an answer goes without a word', async () => {
  await AuthGateway.enter(await AuthGateway.password(shoppers.layla.email, shoppers.layla.password));
  const told = vi.spyOn(AlertHelper, 'error');
  await renderScreen(MyReviewsScreen, { store: phone.store });
  const [button] = await screen.findAllByTestId(/^btnDelete_/);
  loseAnswer('/reviews');
  await press(button);
  await press(screen.getAllByRole('button', { name: 'Delete' }).at(-1)!);
  await vi.waitFor(() => expect(button.isConnected).toBe(false));
  expect(told).not.toHaveBeenCalled();
});
