import { Logger } from '@/utils/Logger';
import { LocalStorage } from './LocalStorage';

/** A text that is generated once for this installation, when it is first asked for. */
export function generateOnce(key: string, make: () => string): () => Promise<string> {
  let generated: Promise<string> | undefined;
  async function findOrMake(): Promise<string> {
    const newText = make();
    try {
      const stored = await LocalStorage.get<string>(key);
      if (stored) return stored;
      await LocalStorage.set(key, newText);
    } catch (error) {
      // The caller needs a value even when it cannot be stored.
      Logger.warn(`${key} is not remembered`, error);
    }
    return newText;
  }
  return () => {
    generated ??= findOrMake();
    return generated;
  };
}
