import type { FacetMapping } from '@/config/accessors/search';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';

/** The editors' names of facets. Several names of one engine are divided by "|". */
export interface FacetNames {
  algoliaFacetKey?: string;
  brFacetKey?: string;
}

let editorNames: readonly FacetNames[] = [];

/** Editors may set up names that the app was not built with. */
export const setFacetNames = (names: readonly FacetNames[]): void => {
  editorNames = names;
};

function brKeyFromEditors(key: string): string {
  const candidates = editorNames.filter(({ algoliaFacetKey = '' }) => algoliaFacetKey.includes(key));
  const match =
    candidates.length > 1
      ? candidates.find(({ algoliaFacetKey = '' }) => algoliaFacetKey.split('|').includes(key))
      : candidates[0];
  return match?.brFacetKey ?? '';
}

function entryFor(key: string, entries: readonly FacetMapping[]): FacetMapping | undefined {
  const candidates = entries.filter(({ keys }) => keys.includes(key));
  return candidates.find(({ keys }) => keys.toLowerCase() === key.toLowerCase()) ?? candidates[0];
}

/** Bloomreach's name for a facet that links call by the other engine's name. Its own names stay. */
export function getBRFacetKey(key: string): string {
  const editorName = isHybris ? '' : brKeyFromEditors(key);
  if (editorName) return editorName;
  const entry =
    entryFor(key, ConfigHelper.getAlgoliaToBLRMappingInfo()) ??
    entryFor(key, ConfigHelper.getCommonAlgoliaToBLRMappingInfo());
  if (entry?.type === 'text') return (I18nService.isRTL && entry.actual_key_ar) || entry.actual_key_en;
  return key.replace('.en', 'All').replace('.ar', 'All');
}
