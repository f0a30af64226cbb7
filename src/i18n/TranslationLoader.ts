import type { BackendModule } from 'i18next';
import { LocaleConstants, type TranslationFile } from './LocaleConstants';

async function load(language: string): Promise<TranslationFile> {
  const locale = LocaleConstants.supportedLocales[language];
  if (!locale) throw new Error(`There are no texts in ${language}`);
  return locale.translationFileLoader();
}

const OTHER = '_other';
/** English has none of these. */
const FORMS = ['_zero', '_two', '_few', '_many'];

/** Fills a text's missing plural forms with its "other" form. Without them the English text would appear. */
function withAllForms(texts: TranslationFile[string], language: string): TranslationFile[string] {
  if (language === 'en') return texts;
  const complete = { ...texts };
  for (const [name, text] of Object.entries(texts)) {
    if (!name.endsWith(OTHER)) continue;
    for (const form of FORMS) complete[name.slice(0, -OTHER.length) + form] ??= text;
  }
  return complete;
}

/** A language's texts ship with the app and load when the language is first needed. */
const TranslationLoader: BackendModule = {
  type: 'backend',
  callbackApi: true,
  init() {},
  create() {},
  read(language, namespace, callback) {
    load(language).then(
      (texts) => callback(null, withAllForms(texts[namespace] ?? {}, language)),
      (error) => callback(error, null),
    );
  },
};

export default TranslationLoader;
