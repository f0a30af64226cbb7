import { LocaleService } from './LocaleService';

let currentLanguage: string | undefined;

/** The language of the texts. While the shopper changes it, the stored choice is already another one. */
export const textLanguage = {
  current: (): string => currentLanguage ?? LocaleService.current().language,
  use(language: string): void {
    currentLanguage = language;
  },
};
