/*
 * Gathers what the page keeps into one JSON text, so that a test can search it for a word. It runs
 * inside the page, where these stores can be reached.
 */
import type { Page } from '@playwright/test';

/** Everything that the page stores: cookies, both storages, and its databases with their bytes as text. */
export const keptTexts = (page: Page): Promise<string> =>
  page.evaluate(async () => {
    const settled = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    // JSON would write a buffer as an empty object and a byte array as numbered entries. Decoding
    // one character per byte keeps plain text in them searchable.
    const asText = (_: string, value: unknown) => {
      if (value instanceof ArrayBuffer) return new TextDecoder('latin1').decode(value);
      return ArrayBuffer.isView(value) ? new TextDecoder('latin1').decode(value) : value;
    };
    const kept: unknown[] = [document.cookie, { ...localStorage }, { ...sessionStorage }];
    for (const { name } of await indexedDB.databases()) {
      const database = await settled(indexedDB.open(name!));
      for (const store of database.objectStoreNames) {
        const entries = database.transaction(store).objectStore(store);
        // The two reads share a transaction, which ends by itself once it has no request pending.
        // Waiting for anything else between them would make the second one fail.
        kept.push(name, await settled(entries.getAllKeys()), await settled(entries.getAll()));
      }
      database.close();
    }
    return JSON.stringify(kept, asText);
  });
