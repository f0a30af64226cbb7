import { ConfigHelper } from '@/config/ConfigHelper';

/** True for a category made by the engine's rules, which the catalogue doesn't have. */
export function isDynamicCategory(code = ''): boolean {
  const prefix = ConfigHelper.dynamicCategoryPrefixBr();
  return prefix !== '' && code.startsWith(prefix);
}
