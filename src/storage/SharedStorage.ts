import { BuildConfig } from '@/platform/BuildConfig';
import { SharedGroupPreferences } from '@/platform/SharedGroupPreferences';
import { patientStore } from './patientStore';

const entries = patientStore({
  read: (key) => SharedGroupPreferences.getItem(key, BuildConfig.APP_GROUPS),
  write: (key, text) =>
    text
      ? SharedGroupPreferences.setItem(key, text, BuildConfig.APP_GROUPS)
      : SharedGroupPreferences.removeItem(key, BuildConfig.APP_GROUPS),
});

/** Parses records. Any other text, such as a long number, stays text. */
function parseText(text: string): unknown {
  try {
    const value = JSON.parse(text);
    return typeof value === 'number' && String(value) !== text ? text : value;
  } catch {
    return text;
  }
}

/** Small facts that the host app and the other root read and write too. No failure reaches the caller. */
export const SharedStorage = {
  async get(key: string): Promise<unknown> {
    const text = await entries.get(key);
    return text ? parseText(text) : '';
  },
  async set(key: string, value: unknown): Promise<void> {
    await entries.set(key, typeof value === 'string' ? value : JSON.stringify(value));
  },
  async remove(key: string): Promise<void> {
    await entries.set(key, '');
  },
};
