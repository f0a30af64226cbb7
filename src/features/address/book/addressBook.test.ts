import { beforeEach, expect, test, vi } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { copyWith, readModel } from '@/models/model';
import { isHybris } from '@/root';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { delivery } from '@/testing/delivery';
import { startStore } from '@/testing/render';
import { reword, sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { addressBook } from './addressBook';

const { layla, withoutAddress } = shoppers;

let store: AppStore;

const load = () => dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
const addresses = () => UserSelector.getUserAddresses(store.getState());
const defaults = () => addresses().map(({ isDefaultAddress }) => isDefaultAddress);

async function open({ email, password }: typeof layla): Promise<void> {
  await I18nService.init();
  store = startStore();
  await AuthService.signOut();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await load();
}

beforeEach(() => open(layla));

test('addresses are added, made the default and deleted', async () => {
  expect(defaults()).toEqual(isHybris ? [false, true, false] : [true, false, false]);
  const typed = {
    firstName: 'Layla Haddad',
    addressLine1: 'Marasi Drive',
    regionAreaCode: 'DXB07',
    phoneNumber: '501112233',
  };
  const { id, addressLine1 } = await addressBook.save(readModel(Address, typed));
  expect(addressLine1).toBe('Marasi Drive');
  await vi.waitFor(() => expect(addresses()).toHaveLength(4));

  await addressBook.makeDefault(addresses().find((address) => address.id === id)!);
  await load();
  expect(addresses().filter(({ isDefaultAddress }) => isDefaultAddress)).toMatchObject([{ id }]);

  await addressBook.remove(id);
  // An address that is gone already counts as deleted.
  await addressBook.remove(id);
  await load();
  expect(addresses()).toHaveLength(3);
});

test('a list that lags behind has a new address, and a deleted one no longer', async () => {
  const { fetch } = sandbox;
  const oldList: Record<string, string> = {};
  sandbox.fetch = async (request) => {
    const { method, url } = request;
    if (method !== 'GET' || !url.includes('/addresses')) return fetch(request);
    oldList[url] ??= await (await fetch(request)).text();
    return Response.json(JSON.parse(oldList[url]));
  };
  await load();
  const [deletedAddress, ...others] = addresses();
  const typed = { firstName: 'Layla', addressLine1: 'Marasi Drive', regionAreaCode: 'DXB07' };
  const { id } = await addressBook.save(readModel(Address, { ...typed, phoneNumber: '501112233' }));
  await addressBook.remove(deletedAddress.id);
  await load();
  expect(addresses().map((one) => one.id)).toEqual([...others.map((one) => one.id), id]);
});

test('an edited address keeps its new form when it becomes the default, even if the list is read late', async () => {
  const address = addresses().findLast(({ isDefaultAddress }) => !isDefaultAddress)!;
  const shown = () => addresses().find(({ id }) => id === address.id);
  await addressBook.save(copyWith(address, { addressLine1: 'Villa 77' }));
  await load();
  expect(shown()).toMatchObject({ addressLine1: 'Villa 77' });
  await addressBook.makeDefault(address);
  await load();
  expect(shown()).toMatchObject({ addressLine1: 'Villa 77', isDefaultAddress: true });
  expect(accountOf(layla).addresses.find(({ id }) => id === address.id)).toMatchObject({ line1: 'Villa 77' });
});

test('a list that leaves out door and number takes neither from an address that is changed after it', async () => {
  await addressBook.save(copyWith(addresses()[0], { landmark: '3001294567' }));
  await load();
  // By then, the list alone tells what is saved.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 60_000 });
  reword('"landmark":', '"otherField":');
  reword(isHybris ? '"cellphone":' : '"phonePrimary":', '"otherNumber":');
  await load();
  const [address] = addresses();
  const storedAddress = () => accountOf(layla).addresses.find(({ id }) => id === address.id)!;
  const formerAddress = { ...storedAddress() };
  await addressBook.save(copyWith(address, { addressLine1: 'Villa 77' }));
  vi.useRealTimers();
  expect(storedAddress()).toEqual({ ...formerAddress, line1: 'Villa 77' });
  expect(formerAddress).toMatchObject({ landmark: '3001294567' });
});

test('making an address the default keeps what another phone has changed in it', async () => {
  const otherAddress = addresses().findLast(({ isDefaultAddress }) => !isDefaultAddress)!;
  const storedAddress = () => accountOf(layla).addresses.find(({ id }) => id === otherAddress.id)!;
  storedAddress().line1 = 'Marasi Drive 9';
  await addressBook.makeDefault(otherAddress);
  expect(storedAddress()).toMatchObject({ isDefault: true, line1: 'Marasi Drive 9' });
});

test.each([
  ['it is refused, and leaves the book', 'none', 0],
  ['without an answer it stays in the book', 'lost', 1],
] as const)(
  'an address that another phone has deleted cannot be changed: %s',
  async (_what, failure, count) => {
    const [address] = addresses();
    const { id } = address;
    accountOf(layla).addresses = accountOf(layla).addresses.filter((one) => one.id !== id);
    // After a lost answer the request is sent once more.
    sandbox.shared.faults.push({ path: 'addresses', times: 2, delay: 0, failure });
    await expect(addressBook.save(copyWith(address, { addressLine1: 'Marasi Drive' }))).rejects.toThrow();
    await vi.waitFor(() => expect(UserSelector.getUserAddressesLoading(store.getState())).toBe(false));
    expect(addresses().filter((one) => one.id === id)).toHaveLength(count);
  },
);

test('a shopper without addresses has an empty book', async () => {
  await open(withoutAddress);
  expect(addresses()).toEqual([]);
});

test('a shopper has separate addresses in each country', async () => {
  await LocaleService.setLocale({ country: 'bh' });
  await load();
  expect(addresses()).toEqual([]);
  const { code: regionAreaCode } = delivery.area('bh', 'Z1');
  const typed = { firstName: 'Layla', addressLine1: 'Road 12', phoneNumber: '36112233', regionAreaCode };
  await addressBook.save(readModel(Address, typed));
  await vi.waitFor(() => expect(addresses()).toMatchObject([{ regionAreaCode }]));
  await LocaleService.setLocale({ country: 'ae' });
  await load();
  expect(addresses()).toHaveLength(3);
});
