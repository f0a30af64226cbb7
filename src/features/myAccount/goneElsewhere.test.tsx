import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { addressBook } from '@/features/address/book/addressBook';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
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

const addresses = () => UserSelector.getUserAddresses(phone.store.getState());

beforeEach(async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
});
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

/** The back end deletes it, but the answer is lost. */
const loseAnswer = (path: string) =>
  void sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });

describe.each([
  [
    'an address',
    SavedAddresses,
    async () => {
      const [{ id }] = addresses();
      return { button: `btnDelete_${id}`, path: `/addresses/${id}`, remove: () => addressBook.remove(id) };
    },
  ],
  [
    'a card',
    SavedCardsScreen,
    async () => {
      const [card] = await savedCards.load();
      const remove = () => savedCards.remove(card);
      return { button: `btnDelete_${card.number.slice(-4)}`, path: `/${card.id}`, remove };
    },
  ],
])('%s', (_what, Screen, first) => {
  test.each<[string, (item: Awaited<ReturnType<typeof first>>) => Promise<unknown>]>([
    ['another phone has deleted', ({ remove }) => remove()],
    ['was deleted with a lost answer', async ({ path }) => loseAnswer(path)],
  ])('that %s disappears without an error', async (_how, before) => {
    const errorAlert = vi.spyOn(AlertHelper, 'error');
    await renderScreen(Screen, { store: phone.store });
    await screen.findAllByTestId(/^btnDelete_/);
    const item = await first();
    const { button } = item;
    await before(item);
    await press(screen.getByTestId(button));
    await press(screen.getAllByRole('button', { name: /^Delete/ }).at(-1)!);
    await vi.waitFor(() => expect(screen.queryByTestId(button)).toBeNull());
    expect(errorAlert).not.toHaveBeenCalled();
    expect(sandbox.shared.faults).toEqual([]);
  });
});

test('a review that was deleted with a lost answer disappears without an error', async () => {
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
  const errorAlert = vi.spyOn(AlertHelper, 'error');
  await renderScreen(MyReviewsScreen, { store: phone.store });
  const [button] = await screen.findAllByTestId(/^btnDelete_/);
  loseAnswer('/reviews');
  await press(button);
  await press(screen.getAllByRole('button', { name: /^Delete/ }).at(-1)!);
  await vi.waitFor(() => expect(button.isConnected).toBe(false));
  expect(errorAlert).not.toHaveBeenCalled();
});
