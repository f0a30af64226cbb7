/** Places where an order can be collected: the shop's own stores and the partner's shops, in one list. */
import type { StoreModel } from '@/models/StoreModel';
import type { MapMarker } from '@/platform/MapViewProps';
import { theme } from '@/theme/theme';
import type { Place } from '@/utils/distance';
import { FodelStation } from './models/FodelStation';
import { sortByDistance } from './storeList';

export const ShippingType = { Cnc: 'cnc', Fodel: 'fodel', Mixed: 'mixed' } as const;
export type ShippingTypeName = (typeof ShippingType)[keyof typeof ShippingType];

export type CollectionPoint = FodelStation | StoreModel;

export const isStation = (point: CollectionPoint): point is FodelStation => point instanceof FodelStation;

export const entryKey = (point: CollectionPoint): string =>
  isStation(point) ? `point-${point.id}` : `store-${point.rmsStoreCode}`;

/** Both kinds in one list, nearest first. */
export const entriesAround = (
  from: Place,
  stations: readonly FodelStation[],
  stores: readonly StoreModel[],
): CollectionPoint[] => sortByDistance<CollectionPoint>([...stations, ...stores], from);

export const entryColor = (isPartners: boolean): string =>
  isPartners ? theme.colors.darkSaffron : theme.colors.aquaTwo;

export const entryMarker = (point: CollectionPoint, place: number, isInFront = false): MapMarker => ({
  id: entryKey(point),
  latitude: point.geoPoint.latitude,
  longitude: point.geoPoint.longitude,
  title: point.displayName,
  sign: place < 0 ? (isStation(point) ? 'parcel' : 'tick') : String(place + 1),
  color: entryColor(isStation(point)),
  size: isInFront ? 46 : 33,
  isInFront,
});
