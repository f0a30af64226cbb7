import { hostModule } from './hostModule';

const host = () => {
  const preferences = hostModule('SharedGroupPreferences');
  if (!preferences) throw new Error('The host offers no shared-group preferences');
  return preferences;
};

export const SharedGroupPreferences = {
  getItem: async (key: string, group: string) => host().getItem(key, group, {}),
  setItem: async (key: string, value: string, group: string) => host().setItem(key, value, group, {}),
  removeItem: async (key: string, group: string) => host().removeItem(key, group, {}),
};
