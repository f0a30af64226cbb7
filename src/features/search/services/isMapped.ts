import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import type { SearchCriteria, SearchEngine } from '../models/SearchCriteria';

/**
 * Whether the mapper stands between the app and the search index: for an open listing as it was when that began,
 * for everything else as it is now.
 */
export const isMapped = ({ engine }: Pick<SearchCriteria, 'engine'> = {}): boolean =>
  isHybris && (engine === undefined ? searchEngines.isBRMapperEnabled : engine === 'mapper');

/** What a listing that opens now goes on with. */
export const engineInForce = (): SearchEngine => (isMapped() ? 'mapper' : 'index');
