import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';

/** The shop's text for its stores. */
export function findInStoreText(): TextKey {
  if (ConfigHelper.isConceptDovrin()) return 'discovery:viewInStore';
  return ConfigHelper.isConceptZento() ? 'discovery:inStoreAvailability' : 'discovery:findInStore';
}
