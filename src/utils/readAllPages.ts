import { listingLoader } from './listingLoader';

/** Reads a list to its end. Fails when one of its pages does. */
export async function readAllPages<Item>(
  settings: Parameters<typeof listingLoader<Item>>[0],
): Promise<readonly Item[]> {
  const loader = listingLoader(settings);
  await loader.reload();
  while (loader.getState().hasMore && !loader.getState().error) await loader.loadMore();
  const { items, error } = loader.getState();
  if (error) throw error;
  return items;
}
