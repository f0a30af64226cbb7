import { browserStore } from './browser/browserStore';
import { visit } from './browser/visit';

/** `crypto.randomUUID` exists on secure pages only. */
const makeId = (): string =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );

const id = () => {
  const store = browserStore('device');
  const storedId = store.get('id');
  if (storedId) return storedId;
  const newId = makeId();
  store.set('id', newId);
  return newId;
};

export const Device = {
  /** Settings exist for phone systems only, so the browser acts as one of the two. */
  os: visit.os as 'android' | 'ios',
  systemVersion: '14',
  appVersion: '4.12.0',
  buildNumber: '41200',
  getUniqueId: async (): Promise<string> => id(),
  getInstallerName: async (): Promise<string> => 'browser',
  languages: (): string[] => [...(globalThis.navigator?.languages ?? ['en'])],
};
