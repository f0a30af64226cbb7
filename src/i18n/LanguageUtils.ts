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
  /** To the other language than the app was started in, so that a second press before the restart changes nothing. */
  async changeLanguage(): Promise<void> {
    const { language: former, country } = LocaleService.current();
    const language = former === 'ar' ? 'en' : 'ar';
    await I18nService.instance.changeLanguage(language);
    await LanguageUtils.chooseLocale({ language, country });
  },
  /** The choice of country and language, at the first launch and later. */
  async chooseLocale(locale: Locale): Promise<void> {
    await LocaleService.keepForNextStart(locale);
    await restartIn(locale.language);
  },
};
