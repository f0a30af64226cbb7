/*
 * Builds the address of a search for a promotion's name in the current language.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { searchAddress } from '@/navigation/links/searchCriteria';

export const searchPromotionUrl = (name = ''): string =>
  searchAddress(`allPromotions.${ConfigHelper.getLanguage()}`, name);
