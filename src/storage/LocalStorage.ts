import { legacyStore } from '@/platform/AsyncStore';
import { Logger } from '@/utils/Logger';
import { patientStore } from './patientStore';
import { prepareStorage } from './prepareStorage';
import { readStored } from './readStored';

const entries = patientStore({
  read: async (key) => (await prepareStorage()).getItem(key),
  write: async (key, text) => {
    const storage = await prepareStorage();
    await (text ? storage.setItem(key, text) : storage.removeItem(key));
  },
});

async function get<Value = unknown>(key: string): Promise<Value | null> {
  const text = await entries.get(key);
  return text === null ? null : (readStored(key, text) as Value | null);
}

async function set(key: string, value: unknown): Promise<void> {
  await entries.set(key, JSON.stringify(value ?? null));
}

async function remove(key: string): Promise<void> {
  await entries.set(key, '');
  // An earlier release's value may still be there for the other root, and would return with it.
  await legacyStore.removeItem(key).catch((error) => Logger.info(`The old ${key} stays`, error));
}

/**
 * Data that must survive a restart and is no secret: any JSON value, by key. Missing keys and unreadable values read
 * as null, a stored `false` as false. Changes never fail: what the phone can't store lasts until the app ends.
 */
export const LocalStorage = {
  get,
  set,
  remove,
  async reset(): Promise<void> {
    entries.forgetChanges();
    await (await prepareStorage()).clear();
  },
  /** The values of those keys that have one. */
  async multiGet(keys: string[]): Promise<Record<string, unknown>> {
    const values = await Promise.all(keys.map(async (key) => [key, await get(key)] as const));
    return Object.fromEntries(values.filter(([, value]) => value !== null));
  },
};
