import { AppProcess } from '@/platform/AppProcess';
import { StorageService } from '@/storage/StorageService';
import { I18nService } from './I18nService';
import { LocaleService } from './LocaleService';
import type { Locale } from './localeRecord';

/** A new direction, and with another country perhaps another root, needs the whole app built again. */
async function restartIn(language: string): Promise<void> {
  I18nService.allowForceRTL(language === 'ar');
  await StorageService.setApplicationStateChangedFlag();
  AppProcess.restart();
}

export const LanguageUtils = {
  /** The account screens' switch to the other language. */
  async changeLanguage(): Promise<void> {
    await I18nService.changeLanguage();
    const language = I18nService.locale === 'ar' ? 'ar' : 'en';
    await StorageService.saveUserLanguage(language);
    await restartIn(language);
  },
  /** The choice of country and language, at the first launch and later. */
  async chooseLocale(locale: Locale): Promise<void> {
    await LocaleService.keepForNextStart(locale);
    await restartIn(locale.language);
  },
};
