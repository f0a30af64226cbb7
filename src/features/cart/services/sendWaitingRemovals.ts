import { providedLater } from '@/utils/providedLater';

/** Removes the lines that wait for the end of their undo time. The basket page fills it while there are any. */
export const sendWaitingRemovals = providedLater<() => Promise<unknown>>();
