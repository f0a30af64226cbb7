import { Logger } from '@/utils/Logger';
import { LocalStorage } from './LocalStorage';

/** A text that is generated once for this installation, when it is first asked for. */
export function madeOnce(key: string, make: () => string): () => Promise<string> {
  let known: Promise<string> | undefined;
  async function findOrMake(): Promise<string> {
    const made = make();
    try {
      const stored = await LocalStorage.get<string>(key);
      if (stored) return stored;
      await LocalStorage.set(key, made);
    } catch (error) {
      // The caller needs a value even when it cannot be stored.
      Logger.warn(`${key} is not remembered`, error);
    }
    return made;
  }
  return () => {
    known ??= findOrMake();
    return known;
  };
}
