import { Logger } from '@/utils/Logger';
import { LocalStorageKeys as Keys } from './LocalStorageKeys';
import { prepareStorage } from './prepareStorage';

const CART = [Keys.REGISTER_CART_CODE, Keys.REGISTER_CART_GUID, Keys.GUEST_CART_CODE, Keys.GUEST_CART_GUID];
const SHOPPER = [
  ...CART,
  Keys.RECENT_SEARCHES,
  Keys.SELECTED_GDMS_CITY,
  Keys.SELECTED_GDMS_WAREHOUSE,
  Keys.REVIEW_MODAL_SHOWN,
  Keys.COOKIE,
];
const ALL = [...SHOPPER, Keys.TOKEN, Keys.LOCALE, Keys.CUSTIMER_CART_INFO, Keys.FCC_PRODUCT_INFO];

async function get<Value = unknown>(key: string): Promise<Value | null> {
  const text = await (await prepareStorage()).getItem(key);
  return text === null ? null : JSON.parse(text);
}

async function set(key: string, value: unknown): Promise<void> {
  await (await prepareStorage()).setItem(key, JSON.stringify(value ?? null));
}

const removing = (keys: string[]) => async (): Promise<void> => (await prepareStorage()).removeMany(keys);

/**
 * Data that must survive a restart and is no secret: any JSON value, by key. Missing keys read as null, a stored
 * `false` as false.
 */
export const LocalStorage = {
  get,
  set,
  remove: async (key: string): Promise<void> => (await prepareStorage()).removeItem(key),
  reset: async (): Promise<void> => (await prepareStorage()).clear(),
  getAllKeys: async (): Promise<string[]> => (await prepareStorage()).getAllKeys(),
  /** The values of those keys that have one; nothing when the store fails. */
  async multiGet(keys: string[]): Promise<Record<string, unknown> | null> {
    try {
      const values = await Promise.all(keys.map(async (key) => [key, await get(key)] as const));
      return Object.fromEntries(values.filter(([, value]) => value !== null));
    } catch (error) {
      Logger.info('Stored values could not be read', error);
      return null;
    }
  },
  clear: removing(ALL),
  clearCustomerCartInfo: removing([Keys.CUSTIMER_CART_INFO]),
};
