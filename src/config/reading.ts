import { withProgrammeName } from '@/i18n/programmeName';
import { textLanguage } from '@/i18n/textLanguage';
import { Device } from '@/platform/Device';
import { isRecord } from '@/utils/isRecord';
import { configuration } from './configuration';

export type Language = 'en' | 'ar';

// Function declarations throughout: accessor tables are made while modules that need them may still be loading.

export function getLanguage(): Language {
  return textLanguage.current() === 'ar' ? 'ar' : 'en';
}

/** The "en" or "ar" entry of a value that has them; any other value as it is. */
export function getValueBasedOnLanguage(value: unknown): unknown {
  if (!isRecord(value) || !('en' in value || 'ar' in value)) return value;
  const entry = value[getLanguage()];
  return typeof entry === 'string' ? withProgrammeName(entry) : entry;
}

/** The "ios" or "android" entry of a value that has them; any other value as it is. */
export function getValueBasedOnPlatform(value: unknown): unknown {
  return isRecord(value) && ('ios' in value || 'android' in value) ? value[Device.os] : value;
}

export function getValueForKey(object: unknown, key: string): unknown {
  return isRecord(object) && Object.hasOwn(object, key) ? object[key] : undefined;
}

/** A top-level value in the current language. A missing, false, zero or empty one reads as empty text. */
export function getConfigValueForKey(key: string): unknown {
  const value = configuration.current()[key];
  return value ? getValueBasedOnLanguage(value) : '';
}
