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

/** Small facts that the host app and the other root read and write too. No failure reaches the caller. */
export const SharedStorage = {
  get appGroupIdentifier(): string {
    return BuildConfig.APP_GROUPS;
  },
  async get(key: string): Promise<unknown> {
    try {
      const text = await SharedGroupPreferences.getItem(key, SharedStorage.appGroupIdentifier);
      return text ? parseText(text) : '';
    } catch (error) {
      Logger.debug(`The shared entry ${key} could not be read`, error);
      return '';
    }
  },
  async set(key: string, value: unknown): Promise<void> {
    const text = typeof value === 'string' ? value : JSON.stringify(value);
    try {
      await SharedGroupPreferences.setItem(key, text, SharedStorage.appGroupIdentifier);
    } catch (error) {
      Logger.debug(`The shared entry ${key} could not be written`, error);
    }
  },
  async remove(key: string): Promise<void> {
    try {
      await SharedGroupPreferences.removeItem(key, SharedStorage.appGroupIdentifier);
    } catch (error) {
      Logger.debug(`The shared entry ${key} could not be removed`, error);
    }
  },
};
