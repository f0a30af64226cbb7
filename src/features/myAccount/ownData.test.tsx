/*
 * Checks what shoppers see and change of their own data: saved cards, credit, newsletters and
 * invited friends. Each test signs in a shopper who suits the case, bends the back end's answers
 * with reword or a queued fault where needed, and then calls a service or works through a screen.
 * The quoted fields given to reword are therefore those of the back end's JSON, not of the app's
 * models.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { newsletters } from '@/features/account/services/newsletters';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { reword, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { CommunicationsScreen } from './screens/CommunicationsScreen';
import { ReferralScreen } from './screens/ReferralScreen';
import { SavedCardsScreen } from './screens/SavedCardsScreen';
import { credit } from './services/credit';
import { savedCards } from './services/savedCards';

const { layla, threeCards, withoutWallet, emptyWallet } = shoppers;

const signIn = async ({ email, password }: typeof layla) =>
  AuthService.enter(await AuthService.signInWithPassword(email, password));
/**
 * The element must already be on screen, as getByTestId does not wait. The async act lets the
 * updates that follow the click settle.
 */
const press = (testId: string) => act(async () => fireEvent.click(screen.getByTestId(testId)));

beforeEach(() => phone.begin());

test('a saved card can become the default, and can be deleted', async () => {
  await signIn(threeCards);
  const [, , last] = await savedCards.load();
  await savedCards.prefer(last);
  const cards = await savedCards.load();
  // An array is also compared by length here, so a former default that kept its mark would fail
  // the test.
  expect(cards.filter(({ isDefault }) => isDefault)).toMatchObject([{ id: last.id }]);
  await savedCards.remove(cards[0]);
  expect(await savedCards.load()).toHaveLength(2);
});

test.runIf(!isHybris)(
  'a card can only be changed with its current version, which may be a text',
  async () => {
    await signIn(threeCards);
    const [card] = await savedCards.load();
    // A version other than the card's own must be refused, and the refusal must leave the card as
    // it is, because the next call still succeeds with the version read before.
    await expect(savedCards.prefer({ ...card, version: 7 })).rejects.toThrow();
    await savedCards.prefer(card);
    // The first change has raised the version to 1, which the answers now give as the text "1".
    // prefer must send it back in a form that still counts as current.
    reword('"version":1', '"version":"1"');
    const [changedCard] = await savedCards.load();
    await savedCards.prefer(changedCard);
  },
);

test.runIf(isHybris)('without a wallet, or with an empty one, the credit is 0', async () => {
  for (const shopper of [emptyWallet, withoutWallet]) {
    await signIn(shopper);
    // The \s also accepts a no-break space, which formatted amounts often have after the currency.
    expect(await credit.balance()).toMatch(/^AED\s0$/);
  }
});

test.runIf(isHybris)(
  'newsletters can be chosen although one of the shops comes without its code, and another is unknown',
  async () => {
    await signIn(layla);
    reword('"code":"TILLO"', '"code":null');
    reword('"code":"OMBRIN"', '"code":"SOLENNE"');
    await renderScreen(CommunicationsScreen, { store: phone.store });
    await screen.findByTestId('shop_DOVRIN');
    // The shop without a code and the unknown one must neither break the page nor leave it with
    // more or fewer boxes than the service lists.
    expect(screen.getAllByRole('checkbox')).toHaveLength((await newsletters.load(layla.email)).length);
    // Only the code was changed, so the label of an unknown shop has to come from the name in the
    // answer.
    expect(screen.getByTestId('shop_SOLENNE').textContent).toBe('Ombrin');
  },
);

test('a newsletter that is switched on stays on after saving', async () => {
  await signIn(layla);
  // The newsletters cannot be read again after they are saved.
  const successAlert = vi.spyOn(AlertHelper, 'success').mockImplementation(() => {
    sandbox.shared.faults.push({ path: 'subscriptions', times: 1, delay: 0, failure: 'error' });
  });
  const isOn = async () => (await screen.findByTestId('shop_DOVRIN')).getAttribute('aria-checked');
  await renderScreen(CommunicationsScreen, { store: phone.store, others: { home: () => null } });
  expect(await isOn()).toBe('false');
  await press('shop_DOVRIN');
  expect(await isOn()).toBe('true');
  await press('btnSaveCommunications');
  await vi.waitFor(() => expect(successAlert).toHaveBeenCalledTimes(1));
  // Once the button is no longer busy the saving is over, and the state checked next is the one
  // that stays.
  await vi.waitFor(() => expect(screen.getByTestId('btnSaveCommunications').ariaBusy).not.toBe('true'));
  expect(await isOn()).toBe('true');
  // If the screen read nothing after saving, the fault is still waiting and would hit the next
  // load.
  sandbox.shared.faults.length = 0;

  const shops = await newsletters.load(layla.email);
  // Turns off DOVRIN alone: true && false gives false there, while the other shops keep their
  // value.
  const otherChoice = shops.map((shop) => ({
    ...shop,
    isSelected: shop.isSelected && shop.code !== 'DOVRIN',
  }));
  // The screen is left while the service saves directly, as another phone would. Coming back must
  // then read the newsletters again instead of showing the earlier choice.
  await act(async () => NavigationService.navigationToScreen('home'));
  await newsletters.save(otherChoice, layla.email);
  await act(async () => NavigationService.goBack());
  await vi.waitFor(async () => expect(await isOn(), 'another phone has turned it off').toBe('false'));
});

test('a further page of invited friends is added to the first', async () => {
  await signIn(layla);
  await renderScreen(ReferralScreen, { store: phone.store });
  const friends = () => screen.queryByTestId('referralHistory')?.children.length ?? 0;
  await vi.waitFor(() => expect(friends()).toBeGreaterThan(0));
  const first = friends();
  await press('btnMoreReferrals');
  // The second page holds one friend. Replacing the first page instead of adding to it would give
  // a different count, and with no page left the button goes.
  await vi.waitFor(() => expect(friends()).toBe(first + 1));
  expect(screen.queryByTestId('btnMoreReferrals')).toBeNull();
});

test('an invited friend’s order without a brand and a state is listed, but not as refused', async () => {
  await signIn(layla);
  // Under another name the fields count as missing to the app, though the rest of the order stays
  // intact.
  for (const name of ['concept', 'incentiveStatus', 'totalIncentiveAmount'])
    reword(`"${name}":`, '"unknown":');
  await renderScreen(ReferralScreen, { store: phone.store });
  const history = await screen.findByTestId('referralHistory');
  expect(history.textContent).not.toContain(I18nService.t('myAccount:statusCancel'));
  expect(history.textContent).not.toContain(I18nService.t('myAccount:totalEarned'));
});

test('a saved card without an expiry date says nothing of one', async () => {
  await signIn(layla);
  reword(isHybris ? '"expiryMonth":' : '"expMonth":', '"unknown":');
  await renderScreen(SavedCardsScreen, { store: phone.store });
  const card = await screen.findByTestId(/^card_/);
  // Rules out a slash, as in 05/30, and any wording about validity, either of which would be left
  // over from a date with no value.
  expect(card.textContent).not.toMatch(/\/|valid/i);
});
