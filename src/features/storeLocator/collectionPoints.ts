/** Places where an order can be collected: the shop's own stores and the partner's shops, in one list. */
import type { StoreModel } from '@/models/StoreModel';
import type { MapMarker } from '@/platform/MapViewProps';
import { theme } from '@/theme/theme';
import type { Place } from '@/utils/distance';
import { FodelStation } from './models/FodelStation';
import { byDistance } from './storeList';

export const ShippingType = { Cnc: 'cnc', Fodel: 'fodel', Mixed: 'mixed' } as const;
export type ShippingTypeName = (typeof ShippingType)[keyof typeof ShippingType];

export interface CollectionEntry {
  storeItem: FodelStation | StoreModel;
  isFodelStore: boolean;
}

export const isStation = (item: FodelStation | StoreModel): item is FodelStation =>
  item instanceof FodelStation;

export const entryKey = ({ storeItem }: CollectionEntry): string =>
  isStation(storeItem) ? `point-${storeItem.id}` : `store-${storeItem.rmsStoreCode}`;

/** Both kinds by the same measure, nearest first. */
export function entriesAround(
  from: Place,
  stations: readonly FodelStation[],
  stores: readonly StoreModel[],
): CollectionEntry[] {
  const places: readonly (FodelStation | StoreModel)[] = [...stations, ...stores];
  return byDistance(places, from).map((storeItem) => ({ storeItem, isFodelStore: isStation(storeItem) }));
}

export const entryColor = (isFodelStore: boolean): string =>
  isFodelStore ? theme.colors.darkSaffron : theme.colors.aquaTwo;

export const entryMarker = (entry: CollectionEntry, place: number, isInFront = false): MapMarker => ({
  id: entryKey(entry),
  latitude: entry.storeItem.geoPoint.latitude,
  longitude: entry.storeItem.geoPoint.longitude,
  title: entry.storeItem.displayName,
  sign: place < 0 ? (entry.isFodelStore ? 'parcel' : 'tick') : String(place + 1),
  color: entryColor(entry.isFodelStore),
  size: isInFront ? 46 : 33,
  isInFront,
});
