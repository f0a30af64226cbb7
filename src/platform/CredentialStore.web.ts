import { visit } from './browser/visit';

/**
 * The safest storage in a browser: values are encrypted in its database, with a key that no script can read. That
 * does not protect against a script inside this page. Without database or encryption, as on an insecure page, secrets
 * last until the page closes.
 */
const DATABASE = `credentials-${visit.concept}`;
const KEY = ' key';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const waitForRequest = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => request.result.createObjectStore('entries');
  return waitForRequest(request);
}

const hasDatabase = typeof indexedDB !== 'undefined' && Boolean(globalThis.crypto?.subtle);
let database: Promise<IDBDatabase> | undefined;

async function entries(mode: IDBTransactionMode): Promise<IDBObjectStore> {
  database ??= openDatabase();
  return (await database).transaction('entries', mode).objectStore('entries');
}

let key: Promise<CryptoKey> | undefined;

async function loadKey(): Promise<CryptoKey> {
  const storedKey: CryptoKey | undefined = await waitForRequest((await entries('readonly')).get(KEY));
  if (storedKey) return storedKey;
  const newKey = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await waitForRequest((await entries('readwrite')).put(newKey, KEY));
  return newKey;
}

const cryptoKey = () => {
  key ??= loadKey();
  return key;
};

const memory = new Map<string, string>();

const databaseStore = {
  async get(name: string): Promise<string | undefined> {
    const sealed: Sealed | undefined = await waitForRequest((await entries('readonly')).get(name));
    if (!sealed) return undefined;
    const open = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: sealed.iv },
      await cryptoKey(),
      sealed.data,
    );
    return new TextDecoder().decode(open);
  },
  async set(name: string, value: string): Promise<void> {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await cryptoKey(),
      new TextEncoder().encode(value),
    );
    await waitForRequest((await entries('readwrite')).put({ iv, data } satisfies Sealed, name));
  },
  async remove(name: string): Promise<void> {
    await waitForRequest((await entries('readwrite')).delete(name));
  },
};

const memoryStore = {
  get: async (name: string) => memory.get(name),
  set: async (name: string, value: string) => {
    memory.set(name, value);
  },
  remove: async (name: string) => {
    memory.delete(name);
  },
};

/** Small secrets by name. */
export const CredentialStore = {
  ...(hasDatabase ? databaseStore : memoryStore),
  /** The account that the host app signs in with. */
  async setAccount(userName: string, password: string): Promise<void> {
    await CredentialStore.set('account', JSON.stringify({ userName, password }));
  },
};
