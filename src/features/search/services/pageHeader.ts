/*
 * Describes the page behind a search as a type and an address that starts with the API's base,
 * language and country. Without criteria the address stays empty. A category page is reported only
 * when no text was typed.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { SortOrder } from '@/models/SortOrder';
import type { BRHeader } from '../models/AlgoliaQuery';
import type { SearchCriteria } from '../models/SearchCriteria';

const EVERYTHING = 'searchAll';

/** The web page that a search is made for. */
export function createPageHeader(criteria?: SearchCriteria): BRHeader {
  const [language, country] = [ConfigHelper.getLanguage(), ConfigHelper.getCountryCode()];
  const originalUrl = `${ConfigHelper.getApiBaseURL()}/${language}/${country}`;
  const context = {
    country,
    lang: language,
    concept: ConfigHelper.getConceptName(),
    env: ConfigHelper.getEnvironment(),
    originalUrl,
  };
  if (!criteria) return { ...context, pageType: 'search', url: '' };

  const query = criteria.query?.trim() ?? '';
  const suffix = criteria.order === SortOrder.NewArrivals ? '/index:recent-products' : '';
  // A query of spaces was trimmed to an empty text, so category "znwomen" with " " still gives
  // "/c/znwomen". With neither category nor text, the address ends in the word for everything.
  return criteria.categoryId && !query
    ? { ...context, pageType: 'category', url: `${originalUrl}/c/${criteria.categoryId}${suffix}` }
    : { ...context, pageType: 'search', url: `${originalUrl}/q/${query || EVERYTHING}${suffix}` };
}
