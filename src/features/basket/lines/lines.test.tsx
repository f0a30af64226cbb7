import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { AreaSelectionActions } from '@/features/address/state/AreaSelectionActions';
import { CartService } from '@/features/cart/services/CartService';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { delivery } from '@/testing/delivery';
import { getKitCalls } from '@/testing/kits';
import { dubai, liveNearStore } from '@/testing/liveNearStore';
import { phone, putInBasket } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import { accountOf, cast } from '@/testing/shoppers';
import { BasketScreen } from '../screens/BasketScreen';

const {
  appliance,
  bundle,
  cashback,
  coveredPhone,
  freeGift,
  giftCard,
  international,
  membership,
  promotion,
  standard,
  storeFulfilled,
} = special;
const REMOVE = /^(btnRemoveButton|toRemove)$/;
const people = isHybris ? cast.ae : cast.kw;

const rowOf = ({ name }: typeof standard) =>
  within(screen.getByText(name.en).closest<HTMLElement>('[data-testid^="line_"]')!);

async function openAs({ email, password, country }: typeof people.gold, ...products: (typeof standard)[]) {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  for (const product of products) await putInBasket(phone.skuOf(product));
  phone.store.dispatch(AreaSelectionActions.areaChosen(dubai));
  await liveNearStore();
  const others = { crestleLanding: () => <Text>crestle</Text> };
  await renderScreen(BasketScreen, { store: phone.store, others });
  await screen.findByTestId('slBasketItems');
}

beforeEach(() => runAs());

test('the value of a gift card is not labelled as its size', async () => {
  await openAs(people.firstCardExpired);
  expect(rowOf(giftCard).getByTestId('txtColor')).toBeTruthy();
  expect(rowOf(giftCard).queryByTestId('txtSize')).toBeNull();
});

test('only products sent by a nearby store are marked as fast delivery', async () => {
  await openAs(people.threeCards);
  await rowOf(storeFulfilled).findByRole('button', { name: /from a store nearby$/ });
  expect(screen.getAllByTestId('fastDelivery')).toHaveLength(1);

  await liveNearStore('');
  await act(async () => {
    phone.store.dispatch(AreaSelectionActions.areaChosen({ ...dubai, code: 'SHJ01' }));
    await allQuiet();
  });
  expect(screen.queryByTestId('fastDelivery')).toBeNull();
});

test('two sizes of one article have buttons with names of their own', async () => {
  await openAs(people.unlinked, promotion);
  await act(() => putInBasket(phone.skuOf(promotion, 0, 1)));
  const names = (await screen.findAllByTestId(REMOVE)).map((button) => button.getAttribute('aria-label'));
  expect(names.filter((name) => name?.includes(promotion.name.en))).toHaveLength(2);
  expect(new Set(names).size).toBe(names.length);
});

test('lines show the offer they almost reach, and whether they earn cashback', async () => {
  await openAs(people.unlinked, promotion);
  expect((await rowOf(promotion).findByTestId('lineOffer')).textContent).toMatch(
    /missing.*Buy 2 Get 1.*Browse/,
  );
  rowOf(cashback).getByText('Earns cashback');
  expect(rowOf(standard).queryByText('Earns cashback')).toBeNull();

  await act(() => putInBasket(phone.skuOf(promotion), 2));
  await waitFor(() =>
    expect(rowOf(promotion).getByTestId('lineOffer').textContent).toMatch(/^Offer applied/),
  );
  expect(rowOf(promotion).queryByTestId('btnPromotionButton')).toBeNull();
});

test.each<[keyof typeof people, string | undefined]>([
  ['gold', undefined],
  ['unlinked', 'Join Ovanti to get it'],
  // At Broadleaf, the membership is enough.
  ['withoutWallet', isHybris ? 'Activate your Ovanti wallet to get it.' : undefined],
])('the basket of the shopper "%s" says what is missing for its cashback', async (name, step) => {
  // It only waits to be activated.
  if (name === 'withoutWallet') accountOf(people[name]).wallet.state = 'inactive';
  await openAs(people[name], cashback);
  await screen.findByTestId('txtCashback');
  await act(allQuiet);
  expect(screen.queryByTestId('txtCashbackStep')?.textContent).toBe(step);
});

test('a free gift is removed with its device, also when another device has the same gift', async () => {
  await openAs(people.newcomer, appliance, coveredPhone);
  const gifts = () => screen.getAllByText(freeGift.name.en);
  expect(gifts()).toHaveLength(2);
  await act(() => CartService.remove([phone.lineOf(appliance)]));
  await waitFor(() => expect(screen.queryByText(appliance.name.en)).toBeNull());
  expect(gifts()).toHaveLength(1);
});

test('a product sent from another country says so, also when it is added later', async () => {
  await openAs(people.newcomer, standard);
  await act(() => putInBasket(phone.skuOf(international)));
  await waitFor(() => rowOf(international).getByText('Ships from the UAE'));
  expect(rowOf(standard).queryByText('Ships from the UAE')).toBeNull();
});

test.skipIf(isHybris)('a membership can be bought only once, and opens its own page', async () => {
  await openAs(people.newcomer, membership);
  expect(rowOf(membership).queryByTestId('dpnQuantity')).toBeNull();
  expect(rowOf(membership).getByTestId('txtQty').textContent).toBe('Quantity 1');
  await act(async () => void fireEvent.click(rowOf(membership).getByTestId('toProductDetail')));
  await screen.findByText('crestle');
});

test.skipIf(isHybris)('a bundle can be bought only once, except in the newer design', async () => {
  await openAs(people.newcomer, bundle);
  expect(rowOf(bundle).getByTestId('txtQty').textContent).toBe('Quantity 1');
  const design = { isTokenizedUIRevampEnabled: true };
  act(() => void phone.store.dispatch(ExperimentActions.changeDesigns(design)));
  fireEvent.click(await rowOf(bundle).findByTestId('dpnQuantity'));
  fireEvent.click(await screen.findByTestId('lbl+2'));
  await waitFor(() => expect(phone.pieces()).toEqual([[bundle.name.en, 2]]));
});

test.skipIf(isHybris)('the storage of a device is labelled as capacity, not as size', async () => {
  await openAs(people.newcomer, coveredPhone);
  expect(rowOf(coveredPhone).getByTestId('txtSize').textContent).toBe('Capacity: 128 GB');
});

test.skipIf(isHybris)('the enhanced card adds or removes one piece, but never the last one', async () => {
  sandbox.shared.settingsOf('monetate').switches.ENHANCED_PRODUCT_CARD_BASKET = 'visible';
  await openAs(people.newcomer, standard);
  const press = async (id: string) =>
    act(async () => void fireEvent.click(await rowOf(standard).findByTestId(id)));
  const count = () => rowOf(standard).getByTestId('txtQuantity').textContent;
  await press('btnQuantityMinus');
  await press('btnQuantityPlus');
  await waitFor(() => expect(phone.pieces()).toEqual([[standard.name.en, 2]]));
  await waitFor(() => expect(count()).toBe('2'));
  await press('btnQuantityMinus');
  await waitFor(() => expect(phone.pieces()).toEqual([[standard.name.en, 1]]));
});

test.skipIf(isHybris).each([
  ['Plus Plus Plus', 5, 2],
  ['Plus Minus', 2, 2],
])('presses on plus and minus while a change is being saved add up: %s', async (steps, quantity, calls) => {
  sandbox.shared.settingsOf('monetate').switches.ENHANCED_PRODUCT_CARD_BASKET = 'visible';
  await openAs(people.newcomer, standard, standard);
  await rowOf(standard).findByTestId('btnQuantityPlus');
  const urls: string[] = [];
  const answer = holdBack(({ method, url }) => {
    const isMeant = !['GET', 'POST'].includes(method) && /cart/.test(url);
    if (isMeant) urls.push(url);
    return isMeant;
  });
  for (const step of steps.split(' ')) {
    await act(async () => void fireEvent.click(rowOf(standard).getByTestId(`btnQuantity${step}`)));
    await waitFor(() => expect(urls).toHaveLength(1));
  }
  const shownQuantity = rowOf(standard).getByTestId('txtQuantity').textContent;
  answer();
  await waitFor(() => expect(rowOf(standard).getByTestId(REMOVE).ariaDisabled).not.toBe('true'));
  expect([shownQuantity, phone.pieces()]).toEqual([String(quantity), [[standard.name.en, quantity]]]);
  expect(urls).toHaveLength(calls);
});

test.skipIf(isHybris)(
  'articles of one offer are grouped in a frame until one of them is removed',
  async () => {
    await openAs(people.newcomer, promotion, standard);
    expect(screen.queryByTestId('offerGroup')).toBeNull();
    await act(() => putInBasket(phone.skuOf(promotion, 1), 2));
    const frame = within(await screen.findByTestId('offerGroup'));
    expect(frame.getAllByTestId(/^line_/)).toHaveLength(2);
    expect(frame.getAllByTestId('lineOffer').map(({ textContent }) => textContent)).toEqual([
      expect.stringMatching(/^Offer applied.*Buy 2 Get 1/),
    ]);
    expect(frame.queryByText(standard.name.en)).toBeNull();

    await act(() => CartService.remove([phone.lineOf(promotion)]));
    await waitFor(() => expect(screen.queryByTestId('offerGroup')).toBeNull());
  },
);

test.skipIf(isHybris)('analytics is told when a shopper sees that few pieces are left', async () => {
  const lowStockEvents = () =>
    getKitCalls('GoogleAnalytics').filter(({ facts: [name] }) => name === 'pdp_add_cart_low_qty').length;
  await openAs(people.newcomer, standard);
  expect(lowStockEvents()).toBe(0);
  const code = phone.skuOf(standard);
  for (let left = phone.lineOf(standard).totalStock; left > 10; left -= 1)
    sandbox.shared.press('stock', code, 'sell one');
  await act(() => phone.read());
  await rowOf(standard).findByText('Only 10 left');
  await waitFor(() => expect(lowStockEvents()).toBe(1));

  // In this design the note counts the pieces that can still be added.
  const design = { isTokenizedUIRevampEnabled: true };
  act(() => void phone.store.dispatch(ExperimentActions.changeDesigns(design)));
  await rowOf(standard).findByText('Only 9 left');
});

test.runIf(isHybris)(
  'of the pieces that a store and the warehouse send, only those of one are removed',
  async () => {
    await openAs(people.newcomer, storeFulfilled);
    phone.storedCart(people.newcomer.email).area = delivery.area('ae', 'Z1').code;
    await act(() => CartService.setQuantity(phone.lineOf(storeFulfilled), 5));
    const buttons = () => screen.getAllByTestId(REMOVE);
    expect(buttons()).toHaveLength(2);
    await act(async () => void fireEvent.click(buttons()[0]));
    expect(buttons()).toHaveLength(1);
  },
);

test.runIf(isHybris)('the recommendation engine is told by how much a quantity was changed', async () => {
  await openAs(people.newcomer, standard);
  const lastChange = () =>
    getKitCalls('Vue').findLast(({ facts: [name] }) => name === 'updateQuantity')?.facts[1];
  for (const [quantity, facts] of [
    [4, { quantity: 3, isReducedQuantity: false }],
    [2, { quantity: 2, isReducedQuantity: true }],
  ] as const) {
    fireEvent.click(rowOf(standard).getByTestId('dpnQuantity'));
    fireEvent.click(await screen.findByTestId(`lbl+${quantity}`));
    await waitFor(() => expect(lastChange()).toMatchObject(facts));
  }
});

test.runIf(isHybris)('the recommendation engine is told whenever the basket’s total changes', async () => {
  const basketViews = () =>
    getKitCalls('Vue').filter(
      ({ facts: [name, facts] }) => name === 'pageView' && /cart/.test(JSON.stringify(facts)),
    );
  await openAs(people.newcomer, standard);
  await waitFor(() => expect(basketViews()).toHaveLength(1));
  await act(() => putInBasket(phone.skuOf(promotion)));
  await waitFor(() => expect(basketViews()).toHaveLength(2));
});
