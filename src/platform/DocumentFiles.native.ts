import { Platform } from 'react-native';
import type { HostModules } from './HostModules';
import { hostModule } from './hostModule';

const host = () => {
  const files = hostModule('DocumentFiles');
  if (!files) throw new Error('The host app keeps no files');
  return files;
};

/** Files that the app keeps in its own document folder, by name. */
export const DocumentFiles: HostModules['DocumentFiles'] = {
  download: async (url, name) => host().download(url, name),
  move: async (from, to) => host().move(from, to),
  exists: async (name) => host().exists(name),
  getPath: async (name) => (Platform.OS === 'ios' ? 'file://' : '') + (await host().getPath(name)),
};
