/** Places where an order can be collected: the shop's own stores and the partner's shops, in one list. */
import type { StoreModel } from '@/models/StoreModel';
import type { MapMarker } from '@/platform/MapViewProps';
import { theme } from '@/theme/theme';
import { FodelStation } from './models/FodelStation';

export const ShippingType = { Cnc: 'cnc', Fodel: 'fodel', Mixed: 'mixed' } as const;
export type ShippingTypeName = (typeof ShippingType)[keyof typeof ShippingType];

export type CollectionPoint = FodelStation | StoreModel;

export const isStation = (point: CollectionPoint): point is FodelStation => point instanceof FodelStation;

export const pointKey = (point: CollectionPoint): string =>
  isStation(point) ? `point-${point.collectionPointId}` : `store-${point.rmsStoreCode}`;

export const pointColor = (isPartners: boolean): string =>
  isPartners ? theme.colors.darkSaffron : theme.colors.aquaTwo;

export const pointMarker = (
  point: CollectionPoint,
  { number, isInFront = false }: { number?: number; isInFront?: boolean },
): MapMarker => ({
  id: pointKey(point),
  latitude: point.geoPoint.latitude,
  longitude: point.geoPoint.longitude,
  title: point.displayName,
  sign: number ?? (isStation(point) ? 'parcel' : 'tick'),
  color: pointColor(isStation(point)),
  size: isInFront ? 46 : 33,
  isInFront,
});
