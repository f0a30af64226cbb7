import { Logger } from './Logger';

/** Reads the entries of an answer. One that can't be read is left out, and takes none of the others away. */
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
