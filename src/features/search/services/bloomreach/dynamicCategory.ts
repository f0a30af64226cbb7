import { ConfigHelper } from '@/config/ConfigHelper';

/** A category that the engine's rules put together: no shelf of the catalogue. */
export function isDynamicCategory(code = ''): boolean {
  const prefix = ConfigHelper.dynamicCategoryPrefixBr();
  return prefix !== '' && code.startsWith(prefix);
}
