import { providedLater } from '@/utils/providedLater';

/** Takes out the lines that the basket page has promised to remove. The page fills it while it holds any back. */
export const waitingRemovals = providedLater<() => Promise<unknown>>();
