import { hostModule } from './hostModule';

const host = () => {
  const preferences = hostModule('SharedGroupPreferences');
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
