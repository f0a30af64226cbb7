import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import type { SearchCriteria, SearchEngine } from '../models/SearchCriteria';

/**
 * Tells whether searches go through the mapper. An open listing keeps the engine that it began with; everything else
 * uses the current setting.
 */
export const usesMapper = ({ engine }: Pick<SearchCriteria, 'engine'> = {}): boolean =>
  isHybris && (engine === undefined ? searchEngines.isBloomreachMapper : engine === 'mapper');

/** The engine for a listing that opens now. */
export const currentEngine = (): SearchEngine => (usesMapper() ? 'mapper' : 'index');
