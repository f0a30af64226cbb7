import { browserStore } from './browser/browserStore';
import { visit } from './browser/visit';

const id = () => {
  const store = browserStore('device');
  const known = store.get('id');
  if (known) return known;
  const made = crypto.randomUUID();
  store.set('id', made);
  return made;
};

export const Device = {
  /** A browser is neither phone, and settings exist per phone system only: it stands in for one of the two. */
  os: visit.os as 'android' | 'ios',
  systemVersion: '14',
  appVersion: '4.12.0',
  buildNumber: '41200',
  getUniqueId: async (): Promise<string> => id(),
  getInstallerName: async (): Promise<string> => 'browser',
  languages: (): string[] => [...(globalThis.navigator?.languages ?? ['en'])],
};
