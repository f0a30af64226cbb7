import { CommonService, type PlaceRecord } from '@/api/CommonService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';

/**
 * Falls back to the last answer while the shop can't be asked. A list inside the app would not do: deliveries need
 * the shop's current area codes.
 */
export async function loadPlacesOrFallBack(
  list: string,
  load: () => Promise<PlaceRecord[]>,
): Promise<PlaceRecord[]> {
  const { siteId, language } = CommonService.getBasePathParams();
  const key = [LocalStorageKeys.LAST_PLACES, siteId, language, list].join(' ');
  let places: PlaceRecord[];
  try {
    places = await load();
  } catch (error) {
    const cachedPlaces = await LocalStorage.get<PlaceRecord[]>(key);
    if (!cachedPlaces) throw error;
    Logger.info('Loading places failed, those of an earlier visit are shown', error);
    return cachedPlaces;
  }
  if (places.length > 0) await LocalStorage.set(key, places);
  return places;
}
