import { AppProcess } from '@/platform/AppProcess';
import { setApplicationStateChangedFlag } from '@/storage/tokenStorage';
import { I18nService } from './I18nService';
import { LocaleService } from './LocaleService';
import type { Locale } from './localeRecord';

export const LanguageUtils = {
  /**
   * Switches to the language that the app was not started in, so that a second press before the restart changes
   * nothing.
   */
  async changeLanguage(): Promise<void> {
    const { language: former, country } = LocaleService.current();
    const language = former === 'ar' ? 'en' : 'ar';
    await I18nService.instance.changeLanguage(language);
    await LanguageUtils.chooseLocale({ language, country });
  },
  /**
   * Stores the choice of country and language, at the first launch and later. Another layout direction, or another
   * country's root, needs a restart of the app.
   */
  async chooseLocale(locale: Locale): Promise<void> {
    await LocaleService.keepForNextStart(locale);
    await setApplicationStateChangedFlag();
    AppProcess.restart();
  },
};
