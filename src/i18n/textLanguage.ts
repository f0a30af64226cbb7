import { LocaleService } from './LocaleService';

let shown: string | undefined;

/** The language of the texts. While the shopper changes it, the stored choice is already another one. */
export const textLanguage = {
  current: (): string => shown ?? LocaleService.current().language,
  use(language: string): void {
    shown = language;
  },
};
