import { legacyStore } from '@/platform/AsyncStore';
import { Logger } from '@/utils/Logger';
import { prepareStorage } from './prepareStorage';
import { readStored } from './readStored';

async function get<Value = unknown>(key: string): Promise<Value | null> {
  try {
    const text = await (await prepareStorage()).getItem(key);
    return text === null ? null : (readStored(key, text) as Value | null);
  } catch (error) {
    Logger.warn(`The phone can't read the stored value of ${key}`, error);
    return null;
  }
}

async function set(key: string, value: unknown): Promise<void> {
  await (await prepareStorage()).setItem(key, JSON.stringify(value ?? null));
}

async function remove(key: string): Promise<void> {
  await (await prepareStorage()).removeItem(key);
  // An earlier release's value may still be there for the other root, and would return with it.
  await legacyStore.removeItem(key).catch((error) => Logger.info(`The old ${key} stays`, error));
}

/**
 * Data that must survive a restart and is no secret: any JSON value, by key. Missing keys and unreadable values read
 * as null, a stored `false` as false.
 */
export const LocalStorage = {
  get,
  set,
  remove,
  reset: async (): Promise<void> => (await prepareStorage()).clear(),
  /** The values of those keys that have one. */
  async multiGet(keys: string[]): Promise<Record<string, unknown>> {
    const values = await Promise.all(keys.map(async (key) => [key, await get(key)] as const));
    return Object.fromEntries(values.filter(([, value]) => value !== null));
  },
};
