import { I18nService } from './I18nService';

/** Words one after the other, as their language parts them; empty ones are left out. */
export const wordList = (words: readonly (string | false | null | undefined)[]): string =>
  words.filter(Boolean).join(I18nService.t('common:comma'));
