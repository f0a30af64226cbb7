import { Platform } from 'react-native';
import { hostModule } from './hostModule';

interface HostFiles {
  /** Answers the HTTP status. */
  download(url: string, name: string): Promise<number>;
  move(from: string, to: string): Promise<void>;
  exists(name: string): Promise<boolean>;
  /** The document folder moves when iOS updates the app, so a path holds for this run only. */
  getPath(name: string): Promise<string>;
}

const host = (): HostFiles => {
  const files = hostModule<HostFiles>('DocumentFiles');
  if (!files) throw new Error('The host app keeps no files');
  return files;
};

/** Files that the app keeps in its own document folder, by name. */
export const DocumentFiles: HostFiles = {
  download: async (url, name) => host().download(url, name),
  move: async (from, to) => host().move(from, to),
  exists: async (name) => host().exists(name),
  getPath: async (name) => (Platform.OS === 'ios' ? 'file://' : '') + (await host().getPath(name)),
};
