import { getConceptName } from '@/config/build';
import { homeCountryOf, sellsIn } from '@/config/whereSold';
import { AppProcess } from '@/platform/AppProcess';
import { Device } from '@/platform/Device';
import { keyValueStore } from '@/platform/KeyValueStore';
import { LaunchChoices } from '@/platform/LaunchChoices';
import { LayoutDirection } from '@/platform/LayoutDirection';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { SharedStorage } from '@/storage/SharedStorage';
import { SharedStorageKeys } from '@/storage/SharedStorageKeys';
import { Logger } from '@/utils/Logger';
import { type Locale, type LocaleRecord, localeRecord } from './localeRecord';

let savedRecord: LocaleRecord | undefined;
/** The choice for the next start. */
let chosen: Locale | undefined;
let loading: Promise<void> | undefined;

/** Until the shopper has chosen: the phone's language, and the first country where the concept sells. */
const defaultLocale = (): Locale => ({
  language: Device.languages()[0]?.startsWith('ar') ? 'ar' : 'en',
  country: homeCountryOf(getConceptName()),
});

/**
 * Refuses countries where the concept doesn't sell. One may be stored by another brand's app, or from before the
 * concept left.
 */
function isLocale(value: unknown): value is Locale {
  const { language, country = '' } = (value ?? {}) as Partial<Locale>;
  return (language === 'en' || language === 'ar') && sellsIn(getConceptName(), country);
}

/** Writes the entries from which the host knows which root to start. */
async function shareWithHost(): Promise<void> {
  const { language, country } = chosen ?? current();
  await SharedStorage.set(SharedStorageKeys.USER_SELECTED_LANGUAGE, language);
  await SharedStorage.set(SharedStorageKeys.USER_SELECTED_COUNTRY_CODE, country);
}

/** The layout follows the language at the next start. */
async function keepInThisRoot(locale: Locale): Promise<void> {
  LayoutDirection.force(locale.language === 'ar');
  await LocalStorage.set(LocalStorageKeys.LOCALE, locale);
  await LocalStorage.set(LocalStorageKeys.CountrySelectionScreen, true);
}

async function keep(locale: Locale): Promise<void> {
  chosen = locale;
  await SharedStorage.set(SharedStorageKeys.LOCALE, locale);
  await shareWithHost();
  await keepInThisRoot(locale);
}

/**
 * The host app's entries come first: they have decided which root runs. The others may be older, from before a choice
 * in the other root or in an earlier release.
 */
async function readChoice(): Promise<Locale | undefined> {
  const [language, country, shared, own] = await Promise.all([
    SharedStorage.get(SharedStorageKeys.USER_SELECTED_LANGUAGE),
    SharedStorage.get(SharedStorageKeys.USER_SELECTED_COUNTRY_CODE),
    SharedStorage.get(SharedStorageKeys.LOCALE),
    LocalStorage.get(LocalStorageKeys.LOCALE),
  ]);
  const choice = [{ language, country }, { ...defaultLocale(), country }, shared, own].find(isLocale);
  if (!choice) return undefined;
  if (!isLocale(own) || own.country !== choice.country || own.language !== choice.language) {
    await keepInThisRoot(choice);
  }
  return choice;
}

/**
 * Restarts in the direction of the language if the phone has lost it, or another app has changed the language. A phone
 * that doesn't follow restarts once.
 */
async function restartIfUnmirrored(language: string): Promise<void> {
  const isRTL = language === 'ar';
  const restarts = keyValueStore('direction');
  if (LayoutDirection.isRTL === isRTL) {
    restarts.remove('language');
    return;
  }
  LayoutDirection.force(isRTL);
  if (restarts.get('language') === language) return;
  // This fails on a full phone, which would restart for ever.
  restarts.set('language', language);
  await AppProcess.restartAtLaunch();
}

async function restoreLocale(): Promise<void> {
  try {
    const early = LaunchChoices.get();
    if (isLocale(early)) await keep(early);
    const locale = await readChoice();
    if (locale) {
      savedRecord = localeRecord(locale);
      await restartIfUnmirrored(locale.language);
    } else {
      // The shopper is asked again.
      await LocalStorage.remove(LocalStorageKeys.CountrySelectionScreen);
    }
  } catch (error) {
    Logger.error('The stored locale could not be read', error);
  }
}

function current(): LocaleRecord {
  savedRecord ??= localeRecord(defaultLocale());
  return savedRecord;
}

async function load(): Promise<LocaleRecord> {
  loading ??= restoreLocale();
  await loading;
  return current();
}

/** The shopper's country and language. */
export const LocaleService = {
  /** Reads the stored choice; awaited once before the first screen. */
  load,
  /** Answers at once, from memory. */
  current,
  /** Switches at once, for tests. The app itself restarts. */
  async setLocale(choice: Partial<Locale>): Promise<void> {
    const { language, country } = { ...(await load()), ...choice };
    const locale = { language, country };
    savedRecord = localeRecord(locale);
    await keep(locale);
  },
  /** Saves it for the next start only, because running requests must not ask the old back end about the new country. */
  keepForNextStart: keep,
  shareWithHost,
};
