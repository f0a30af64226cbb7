import { LocalStorage } from './LocalStorage';

/** A text that is generated once for this installation, when it is first asked for. */
export function generateOnce(key: string, make: () => string): () => Promise<string> {
  let generated: Promise<string> | undefined;
  async function findOrMake(): Promise<string> {
    const stored = await LocalStorage.get<string>(key);
    if (stored) return stored;
    const newText = make();
    await LocalStorage.set(key, newText);
    return newText;
  }
  return () => {
    generated ??= findOrMake();
    return generated;
  };
}
