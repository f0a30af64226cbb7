/*
 * Gathers what the page has stored into one JSON text, which a test can search for a word. All of
 * it runs in the browser, with the storage of the page's own origin.
 */
import type { Page } from '@playwright/test';

/** Everything that the page stores: cookies, both storages, and its databases with their bytes as text. */
export const storedTexts = (page: Page): Promise<string> =>
  page.evaluate(async () => {
    const resultOf = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const asText = (_: string, value: unknown) => {
      // latin1 turns each byte into one character, so plain words stay searchable between binary
      // data. JSON.stringify alone would write an ArrayBuffer as {}.
      if (value instanceof ArrayBuffer) return new TextDecoder('latin1').decode(value);
      return ArrayBuffer.isView(value) ? new TextDecoder('latin1').decode(value) : value;
    };
    const contents: unknown[] = [document.cookie, { ...localStorage }, { ...sessionStorage }];
    for (const { name } of await indexedDB.databases()) {
      const database = await resultOf(indexedDB.open(name!));
      for (const store of database.objectStoreNames) {
        const entries = database.transaction(store).objectStore(store);
        contents.push(name, await resultOf(entries.getAllKeys()), await resultOf(entries.getAll()));
      }
      database.close();
    }
    return JSON.stringify(contents, asText);
  });
