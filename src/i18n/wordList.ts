import { I18nService } from './I18nService';
import { isolateText } from './isolateText';

type Words = readonly (string | false | null | undefined)[];

/** Lines follow the direction of their first letter, unless they have their own. */
export const ownDirection = () => (I18nService.isRTL ? '\u200f' : '\u200e');

function joined(words: Words, separator: string): string {
  const all = words.filter((word): word is string => typeof word === 'string' && word !== '');
  if (all.length < 2) return all[0] ?? '';
  const line = all.map(isolateText).join(separator);
  return line.startsWith(all[0]) ? line : ownDirection() + line;
}

/** Joins words with the separator of their language. Empty ones are left out. */
export const wordList = (words: Words): string => joined(words, I18nService.t('common:comma'));

/** Facts about one thing on a line: "Navy · XS · ×3". */
export const factLine = (words: Words): string => joined(words, ' · ');
