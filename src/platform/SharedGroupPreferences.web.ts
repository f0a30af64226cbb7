import { browserStore } from './browser/browserStore';

export const SharedGroupPreferences = {
  getItem: async (key: string, group: string): Promise<string | null> => browserStore(group).get(key) ?? null,
  setItem: async (key: string, value: string, group: string): Promise<void> =>
    browserStore(group).set(key, value),
  removeItem: async (key: string, group: string): Promise<void> => browserStore(group).remove(key),
};
