import { Logger } from './Logger';

/** Reads the entries of a response, and skips those that can't be read. */
export const readEach = <Entry, Read>(
  entries: readonly Entry[],
  read: (entry: Entry, at: number) => Read,
): Read[] =>
  entries.flatMap((entry, at) => {
    try {
      return [read(entry, at)];
    } catch (error) {
      Logger.warn('An entry of an answer could not be read', error);
      return [];
    }
  });
