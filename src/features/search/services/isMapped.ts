import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import type { SearchCriteria, SearchEngine } from '../models/SearchCriteria';

/**
 * Tells whether the mapper stands between app and search index. Open listings keep the answer from their beginning;
 * everything else uses the current one.
 */
export const isMapped = ({ engine }: Pick<SearchCriteria, 'engine'> = {}): boolean =>
  isHybris && (engine === undefined ? searchEngines.isBloomreachMapper : engine === 'mapper');

/** The engine for a listing that opens now. */
export const engineInForce = (): SearchEngine => (isMapped() ? 'mapper' : 'index');
