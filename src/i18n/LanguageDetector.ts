import type { LanguageDetectorAsyncModule } from 'i18next';
import { LocaleService } from './LocaleService';

/** The locale service alone remembers the language. */
const LanguageDetector: LanguageDetectorAsyncModule = {
  type: 'languageDetector',
  async: true,
  callbackApi: false,
  init() {},
  detect: async () => (await LocaleService.load()).language,
  cacheUserLanguage() {},
};

export default LanguageDetector;
