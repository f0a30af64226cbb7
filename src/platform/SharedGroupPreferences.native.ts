import { hostModule } from './hostModule';

interface GroupPreferences {
  getItem(key: string, group: string, options: object): Promise<string | null>;
  setItem(key: string, value: string, group: string, options: object): Promise<void>;
  removeItem(key: string, group: string, options: object): Promise<void>;
}

const host = (): GroupPreferences => {
  const preferences = hostModule<GroupPreferences>('SharedGroupPreferences');
  if (!preferences) throw new Error('The host offers no shared-group preferences');
  return preferences;
};

export const SharedGroupPreferences = {
  getItem: async (key: string, group: string, options: object = {}) => host().getItem(key, group, options),
  setItem: async (key: string, value: string, group: string, options: object = {}) =>
    host().setItem(key, value, group, options),
  removeItem: async (key: string, group: string, options: object = {}) =>
    host().removeItem(key, group, options),
};
