import { BuildConfig } from '@/platform/BuildConfig';
import { SharedGroupPreferences } from '@/platform/SharedGroupPreferences';
import { Logger } from '@/utils/Logger';

/** Parses records. Any other text, such as a long number, stays text. */
function parseText(text: string): unknown {
  try {
    const value = JSON.parse(text);
    return typeof value === 'number' && String(value) !== text ? text : value;
  } catch {
    return text;
  }
}

const logFailure = (key: string) => (error: unknown) =>
  Logger.debug(`The host app's entry ${key} failed`, error);

/** Small facts that the host app and the other root read and write too. No failure reaches the caller. */
export const SharedStorage = {
  async get(key: string): Promise<unknown> {
    const text = await SharedGroupPreferences.getItem(key, BuildConfig.APP_GROUPS).catch(logFailure(key));
    return text ? parseText(text) : '';
  },
  set(key: string, value: unknown): Promise<void> {
    const text = typeof value === 'string' ? value : JSON.stringify(value);
    return SharedGroupPreferences.setItem(key, text, BuildConfig.APP_GROUPS).catch(logFailure(key));
  },
  remove: (key: string): Promise<void> =>
    SharedGroupPreferences.removeItem(key, BuildConfig.APP_GROUPS).catch(logFailure(key)),
};
