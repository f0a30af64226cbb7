import { pollUntil } from '@/utils/pollUntil';

/** Finds a list that was just created by its name, where the response doesn't tell its id. */
export async function findNewList<List>(
  readLists: () => Promise<readonly List[]>,
  hasName: (list: List) => boolean,
): Promise<List | undefined> {
  const lists = await pollUntil(readLists, (newestLists) => newestLists.some(hasName));
  return lists?.find(hasName);
}
