import type { BackendModule } from 'i18next';
import { LocaleConstants, type TranslationFile } from './LocaleConstants';

async function load(language: string): Promise<TranslationFile> {
  const locale = LocaleConstants.supportedLocales[language];
  if (!locale) throw new Error(`There are no texts in ${language}`);
  return locale.translationFileLoader();
}

/** A language's texts travel with the app and are read when the language is first needed. */
const TranslationLoader: BackendModule = {
  type: 'backend',
  callbackApi: true,
  init() {},
  create() {},
  read(language, namespace, callback) {
    load(language).then(
      (texts) => callback(null, texts[namespace] ?? {}),
      (error) => callback(error, null),
    );
  },
};

export default TranslationLoader;
