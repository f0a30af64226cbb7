import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteKey } from '@/navigation/RouteKey';
import { useParams } from '@/navigation/useAppNavigation';
import { special } from '@/testing/catalogue';
import { phone, putInBasket } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';
import { RootNavigator } from './RootNavigator';

/** The basket that each page found in the store when it started. */
const basketsAtStart: unknown[] = [];

/** Shows its parameters, and the text typed into it. */
const Page = ({ name }: { name: string }) => {
  useState(() => basketsAtStart.push(phone.store.getState().cart.cart));
  const [text, setText] = useState('');
  const params = JSON.stringify(useParams());
  return (
    <input data-testid={name} title={params} value={text} onChange={({ target }) => setText(target.value)} />
  );
};
vi.mock('./screens', async (load) => ({
  ...(await load<object>()),
  screens: new Proxy({}, { get: (_, name: string) => async () => ({ [name]: () => <Page name={name} /> }) }),
}));

const { layla, newcomer } = shoppers;
const signIn = ({ email, password }: typeof layla) =>
  act(async () => AuthService.enter(await AuthService.signInWithPassword(email, password)));
const signOut = () => act(() => AuthService.signOut());

/** Can't be met by chance in the random keys of routes. */
const orderId = 'order of the first shopper';
const pages = {
  orderDetails: 'OrderDetailsScreen',
  productDetails: 'ProductDetailsScreen',
  productSearch: 'ProductSearchScreen',
  locationSelection: 'LocationSelectionScreen',
  orderConfirmation: 'OrderConfirmationScreen',
  myCredit: 'MyCreditScreen',
  signIn: 'SignInScreen',
} as const;
type Name = keyof typeof pages;

async function open(tab: RouteKey, name: Name, params: object = {}) {
  await act(async () => NavigationService.navigationToScreen(tab, { screen: name, params }));
  return screen.findByTestId(pages[name]);
}
const type = (page: HTMLElement) => fireEvent.change(page, { target: { value: 'typed' } });
const typedIn = (name: Name) => (screen.queryByTestId(pages[name]) as HTMLInputElement | null)?.value;

beforeEach(async () => {
  await phone.begin();
  render(
    <Provider store={phone.store}>
      <RootNavigator direction="ltr" />
    </Provider>,
  );
  await act(async () => NavigationService.navigationToScreen('app'));
});

test('a shopper’s pages close in every tab when the session ends', async () => {
  await signIn(layla);
  await open('homeStack', 'orderDetails', { orderId });
  type(await open('homeStack', 'productDetails'));
  type(await open('basketStack', 'orderConfirmation'));
  type(await open('myAccountStack', 'myCredit'));
  await signOut();
  const all: Name[] = ['orderDetails', 'productDetails', 'orderConfirmation', 'myCredit'];
  expect(all.map(typedIn)).toEqual(all.map(() => undefined));
  expect(JSON.stringify(NavigationService.navigation?.getRootState())).not.toContain(orderId);

  await signIn(newcomer);
  expect((['orderDetails', 'orderConfirmation', 'myCredit'] as const).map(typedIn)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('when the session ends, no page starts again before the shopper’s basket has left the phone', async () => {
  await signIn(layla);
  await act(() => putInBasket(phone.skuOf(special.standard)));
  for (const tab of ['basketStack', 'myAccountStack'] as const)
    await act(async () => NavigationService.navigationToScreen(tab));
  await screen.findByTestId('BasketScreen');
  basketsAtStart.length = 0;
  await signOut();
  expect(basketsAtStart).toEqual([null, null, null]);
});

test('when the session ends, the product page on the screen stays, without what was typed there', async () => {
  await signIn(layla);
  await open('homeStack', 'orderDetails', { orderId });
  await open('homeStack', 'productSearch', { searchCriteria: { query: 'dress' } });
  await open('homeStack', 'locationSelection', { pin: { latitude: 25.2 } });
  type(await open('homeStack', 'productDetails'));
  await signOut();
  const all: Name[] = ['orderDetails', 'productSearch', 'locationSelection', 'productDetails'];
  expect(all.map(typedIn)).toEqual([undefined, undefined, undefined, '']);
});

test('a guest’s open pages stay as they are after the sign-in', async () => {
  type(await open('homeStack', 'productDetails'));
  type(await open('basketStack', 'orderConfirmation'));
  await signIn(layla);
  expect((['productDetails', 'orderConfirmation'] as const).map(typedIn)).toEqual(['typed', 'typed']);
});

test('an open sign-in page stays when the session ends', async () => {
  await signIn(layla);
  type(await open('authStack', 'signIn'));
  await signOut();
  expect(typedIn('signIn')).toBe('typed');
});

test('a guest who opens a page for members is asked to sign in', async () => {
  await act(async () => NavigationService.navigationToScreen('homeStack', { screen: 'orderDetails' }));
  await screen.findByTestId('btnSignIn');
  expect(typedIn('orderDetails')).toBeUndefined();
  await signIn(layla);
  expect(typedIn('orderDetails')).toBe('');
});
