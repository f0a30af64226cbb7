import { beforeEach, expect, test, vi } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { SubscriptionActions } from '@/features/account/state/SubscriptionActions';
import { SubscriptionSelector } from '@/features/account/state/SubscriptionSelector';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import type { RequestCallback } from '@/store/request';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { AuthGateway } from './services/AuthGateway';
import { UserActions } from './state/UserActions';
import { UserSelector } from './state/UserSelector';

const { layla, threeCards, withoutWallet, emptyWallet, withoutAddress } = shoppers;

let store: AppStore;

const signIn = async ({ email, password }: typeof layla) =>
  AuthGateway.enter(await AuthGateway.password(email, password));
const told = (action: (onCallback: RequestCallback) => { type: string }) =>
  new Promise((resolve) => store.dispatch(action(resolve)));
const loadAddresses = () => told((onCallback) => UserActions.fetchUserAddresses({ onCallback }));
const addresses = () => UserSelector.getUserAddresses(store.getState());
const defaults = () => addresses().map(({ isDefaultAddress }) => isDefaultAddress);

beforeEach(async () => {
  await I18nService.init();
  store = startStore();
  await AuthGateway.signOut();
});

const flat = isHybris
  ? { firstName: 'Layla Haddad', line1: 'Marasi Drive', 'area.code': 'DXB07', cellphone: '+971501112233' }
  : {
      customerId: layla.id,
      updatedAddress: { fullName: 'Layla Haddad', addressLine1: 'Marasi Drive', regionAreaCode: 'DXB07' },
    };

test('addresses are added, made the default and deleted', async () => {
  await signIn(layla);
  expect(await loadAddresses()).toMatchObject({ status: true, isEmpty: false });
  expect(defaults()).toEqual(isHybris ? [false, true, false] : [true, false, false]);

  const added = told((onCallback) => UserActions.addUserAddress({ data: flat, onCallback }));
  expect(await added).toMatchObject({ status: true, address: { addressLine1: 'Marasi Drive' } });
  await vi.waitFor(() => expect(addresses()).toHaveLength(4));

  const chosen = addresses()[3];
  store.dispatch(UserActions.setDefaultAddress(isHybris ? chosen.id : chosen));
  await vi.waitFor(() => expect(addresses().find(({ id }) => id === chosen.id)?.isDefaultAddress).toBe(true));
  expect(defaults().filter(Boolean)).toHaveLength(1);

  const remove = (onCallback: RequestCallback) => UserActions.deleteAddress({ id: chosen.id, onCallback });
  expect(await told(remove)).toMatchObject({ status: true, message: 'success' });
  expect(await told(remove)).toMatchObject({ status: false });
  await loadAddresses();
  expect(addresses()).toHaveLength(3);
});

test('an address that another phone has changed becomes the default as it is by now', async () => {
  await signIn(layla);
  await loadAddresses();
  const chosen = addresses().findLast(({ isDefaultAddress }) => !isDefaultAddress)!;
  const held = () => accountOf(layla).addresses.find(({ id }) => id === chosen.id)!;
  held().line1 = 'Marasi Drive 9';
  store.dispatch(UserActions.setDefaultAddress(isHybris ? chosen.id : chosen));
  await vi.waitFor(() => expect(held().isDefault).toBe(true));
  expect(held().line1).toBe('Marasi Drive 9');
});

test.each([
  ['refused', 'none', 0],
  ['lost on the way', 'lost', 1],
] as const)('a change of an address that another phone has deleted is %s', async (_what, failure, left) => {
  await signIn(layla);
  await loadAddresses();
  const [{ id }] = addresses();
  accountOf(layla).addresses = accountOf(layla).addresses.filter((address) => address.id !== id);
  // A lost answer is asked for once more.
  sandbox.shared.faults.push({ path: 'addresses', times: 2, delay: 0, failure });
  const change = (onCallback: RequestCallback) =>
    isHybris
      ? UserActions.updateAddress({ id, data: { data: flat, onCallback } })
      : UserActions.updateAddress({ data: { data: { ...flat, addressId: id }, onCallback } });
  expect(await told(change)).toMatchObject({ status: false });
  await vi.waitFor(() => expect(UserSelector.getUserAddressesLoading(store.getState())).toBe(false));
  expect(addresses().filter((address) => address.id === id)).toHaveLength(left);
});

test('a shopper without addresses is told so', async () => {
  await signIn(withoutAddress);
  expect(await loadAddresses()).toMatchObject({ status: false, message: 'no address', isEmpty: true });
});

test.runIf(isHybris)('cards: the default moves, and a deleted one is gone', async () => {
  await signIn(threeCards);
  const load = () => told((onCallback) => UserActions.fetchUserPayment({ onCallback }));
  const cards = () => UserSelector.getUserPayments(store.getState());
  expect(await load()).toMatchObject({ status: true, isEmpty: false });
  const [first] = cards();
  store.dispatch(UserActions.setDefaultPaymentCard(first.id));
  await vi.waitFor(() =>
    expect(cards().map(({ defaultPayment }) => defaultPayment)).toEqual([true, false, false]),
  );
  await told((onCallback) => UserActions.deletePaymentCard({ id: first.id, onCallback }));
  await load();
  expect(cards()).toHaveLength(2);
});

test.runIf(!isHybris)('a card changes under its own version only', async () => {
  await signIn(threeCards);
  const customerId = threeCards.id;
  const params = { offset: 0, forward: true, size: 10 };
  await told((onCallback) => UserActions.fetchCustomerSavedCard({ customerId, params, onCallback }));
  const [{ id: paymentAccountId }] = UserSelector.getCustomerSavedCard(store.getState()) as { id: string }[];
  const choose = (version: number) =>
    told((onCallback) =>
      UserActions.setDefaultPaymentCard({ customerId, paymentAccountId, version, onCallback }),
    );
  expect(await choose(7)).toMatchObject({ status: false });
  expect(await choose(0)).toMatchObject({ status: true });
});

test.runIf(isHybris)('an empty wallet is no failure, and none at all is one', async () => {
  const load = () => told((onCallback) => UserActions.fetchWallet({ onCallback }));
  await signIn(emptyWallet);
  expect(await load()).toMatchObject({ status: true });

  await AuthGateway.signOut();
  await signIn(withoutWallet);
  expect(await load()).toMatchObject({ status: false, message: 'user.wallet.not.exists' });
});

test('a tap turns a subscription round, and saving keeps it', async () => {
  await signIn(layla);
  const isSelected = () =>
    SubscriptionSelector.getSubscription(store.getState())?.conceptSubscriptions.find(
      ({ conceptCode }) => conceptCode === 'DOVRIN',
    )?.isSelected;
  const load = async () => {
    store.dispatch(SubscriptionActions.fetchSubscriptions());
    await vi.waitFor(() => expect(SubscriptionSelector.getSubscriptionLoading(store.getState())).toBe(false));
  };
  const tap = { conceptCode: 'DOVRIN', isSelected: false };
  store.dispatch(SubscriptionActions.toggleConceptSubscription(tap));
  expect(isSelected()).toBeUndefined();

  await load();
  expect(isSelected()).toBe(false);
  store.dispatch(SubscriptionActions.toggleConceptSubscription(tap));
  expect(isSelected()).toBe(true);

  const chosen = SubscriptionSelector.getSubscription(store.getState())!.conceptSubscriptions;
  const save = (communications: unknown) =>
    told((onCallback) => SubscriptionActions.updateSubscriptions({ communications, onCallback }));
  expect(await save(undefined)).toEqual({ status: false, message: '' });
  expect(await save(chosen.map(({ subscriptionPayload }) => subscriptionPayload))).toMatchObject({
    status: true,
  });
  await load();
  expect(isSelected()).toBe(true);
});

test('a further page of invited friends joins the first', async () => {
  await signIn(layla);
  const friends = async (pageId: string) => {
    await told((onCallback) => UserActions.fetchUserReferral({ pageId, onCallback }));
    const { referralTransactions } = UserSelector.getUserReferrals(store.getState()) as {
      referralTransactions: { referralTransactionsDetail: { orderDate: string }[] };
    };
    return referralTransactions.referralTransactionsDetail.map(({ orderDate }) => orderDate);
  };
  const first = await friends('0');
  const both = await friends('1');
  expect(both.slice(0, first.length)).toEqual(first);
  expect(new Set(both).size).toBe(first.length + 2);
  expect(await friends('0')).toEqual(first);
});
