/*
 * Keeps the shopper's search texts in local storage and reads them afresh on each call. Adding
 * goes through loading first, which brings both stored shapes into one, so that texts can be
 * compared. Duplicates and surplus entries are removed only when a search is added.
 */
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

export interface RecentSearch {
  searchItem: string;
  sectionId: string;
}

const RECENT_SECTION = 'recentSearches';
const MAX_SEARCHES = 10;

const isSame = (one: string, other: string): boolean => one.toLowerCase() === other.toLowerCase();

const createEntry = (searchItem: string): RecentSearch => ({ searchItem, sectionId: RECENT_SECTION });

/** Earlier searches of the shopper, the newest first. */
export const recentSearches = {
  /** Earlier releases stored the texts alone. */
  async load(): Promise<RecentSearch[]> {
    const entries = await LocalStorage.get<(RecentSearch | string)[]>(LocalStorageKeys.RECENT_SEARCHES);
    // An entry may be null or lack its text; it becomes undefined here and is filtered out below.
    const texts = (entries ?? []).map((entry) => (typeof entry === 'string' ? entry : entry?.searchItem));
    return texts.filter((text) => typeof text === 'string').map(createEntry);
  },
  async add(text: string): Promise<RecentSearch[]> {
    const searchItem = text.trim();
    const storedSearches = await recentSearches.load();
    if (!searchItem) return storedSearches;
    // Removing the older twin first moves a repeated search to the front: "Dress" replaces
    // "dress". The cut comes last and drops the oldest.
    const otherSearches = storedSearches.filter((entry) => !isSame(entry.searchItem, searchItem));
    const entries = [createEntry(searchItem), ...otherSearches].slice(0, MAX_SEARCHES);
    // A search doesn't wait for this.
    LocalStorage.set(LocalStorageKeys.RECENT_SEARCHES, entries);
    return entries;
  },
  clear: (): Promise<void> => LocalStorage.remove(LocalStorageKeys.RECENT_SEARCHES),
};
