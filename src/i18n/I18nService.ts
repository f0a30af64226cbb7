import i18next from 'i18next';
import { LayoutDirection } from '@/platform/LayoutDirection';
import { Logger } from '@/utils/Logger';
import LanguageDetector from './LanguageDetector';
import { LocaleConstants } from './LocaleConstants';
import { providePluralRules } from './pluralRules';
import { withProgrammeName } from './programmeName';
import type { TextKey } from './TextKey';
import TranslationLoader from './TranslationLoader';
import { textLanguage } from './textLanguage';

const instance = i18next.createInstance();
instance.on('languageChanged', textLanguage.use);
let starting: Promise<void> | undefined;

async function start(): Promise<void> {
  providePluralRules();
  await instance
    .use(LanguageDetector)
    .use(TranslationLoader)
    .use({ type: 'postProcessor', name: 'programme', process: withProgrammeName })
    .init(
      {
        supportedLngs: Object.keys(LocaleConstants.supportedLocales),
        fallbackLng: LocaleConstants.fallback,
        ns: LocaleConstants.namespaces,
        defaultNS: LocaleConstants.defaultNamespace,
        postProcess: 'programme',
        // Texts are drawn as they are, never as markup.
        interpolation: { escapeValue: false },
        react: { useSuspense: false },
      },
      (error) => error && Logger.info('error:-', error),
    );
}

type Values = Record<string, unknown>;

/** Translates a key that is put together at run time. Unknown keys show as they are. */
const tComputed = (key: string, values?: Values): string =>
  instance.t(key, { defaultValue: key, ...values }) ?? key;

export const I18nService = {
  /** The instance for the provider around the screens. */
  instance,
  /** Awaited once before the first text is shown. */
  init(): Promise<void> {
    starting ??= start();
    return starting;
  },
  t: (key: TextKey, values?: Values): string => tComputed(key, values),
  tComputed,
  /** Switches to the other language's texts. The layout's direction and the stored choice stay as they are. */
  async changeLanguage(): Promise<void> {
    await instance.changeLanguage(textLanguage.current() === 'ar' ? 'en' : 'ar');
  },
  /** The direction that the app was started with. After a change of language it follows on the next start. */
  get isRTL(): boolean {
    return LayoutDirection.isRTL;
  },
  get dir(): string {
    return instance.dir().toUpperCase();
  },
  /** The value for the layout's direction; nothing where only the other one has a value. */
  select: <const Ltr = undefined, const Rtl = undefined>(choices: { ltr?: Ltr; rtl?: Rtl }): Ltr | Rtl =>
    (LayoutDirection.isRTL ? choices.rtl : choices.ltr) as Ltr | Rtl,
};
