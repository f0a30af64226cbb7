import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';

const HINTS: Record<string, TextKey> = {
  ae: 'discovery:searchStorePlaceHolderAE',
  sa: 'discovery:searchStorePlaceHolderINSA',
  in: 'discovery:searchStorePlaceHolderINSA',
};

/** Hint for searching stores. Countries name their regions differently. */
export const searchHint = (): TextKey =>
  HINTS[ConfigHelper.getCountryCode()] ?? 'discovery:searchStorePlaceHolderDefault';
