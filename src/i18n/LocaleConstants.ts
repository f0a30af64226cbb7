import { isHybris } from '@/root';

const namespaces = [
  'common',
  'screenTitle',
  'onBoarding',
  'checkOut',
  'discovery',
  'myAccount',
  'fodel',
  'giftCard',
  'ovantiPayWallet',
  'orderReturnRefund',
  ...(isHybris ? [] : ['receipt', 'basket']),
];

export type TranslationFile = Record<string, Record<string, string>>;

interface SupportedLocale {
  name: string;
  code: 'en' | 'ar';
  translationFileLoader: () => Promise<TranslationFile>;
}

const supportedLocales: Record<string, SupportedLocale | undefined> = {
  en: {
    name: 'English',
    code: 'en',
    translationFileLoader: async () => (await import('./en')).en,
  },
  ar: {
    name: 'عربي',
    code: 'ar',
    translationFileLoader: async () => (await import('./ar')).ar,
  },
};

export const LocaleConstants = {
  supportedLocales,
  defaultNamespace: 'common',
  fallback: 'en',
  namespaces,
};
