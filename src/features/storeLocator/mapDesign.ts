/** Design of stores and collection points on the map. */

import type { StoreModel } from '@/models/StoreModel';
import type { MapMarker, MapRegion } from '@/platform/MapViewProps';
import type { Position } from '@/platform/PositionTypes';
import { isHybris } from '@/root';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { isPlace } from '@/utils/distance';

/** Degrees that the map shows: a part of a town, some streets, a few houses. */
export const REACH = { town: 0.09, quarter: 0.03, street: 0.0025 };

export const createRegion = ({ latitude, longitude }: Position, reach: number): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: reach,
  longitudeDelta: reach,
});

/** The region with all places and a margin; undefined without any. */
export function regionOfPlaces(places: readonly Partial<Position>[]): MapRegion | undefined {
  const validPlaces = places.filter(isPlace);
  if (validPlaces.length === 0) return undefined;
  const span = (values: number[]) => [Math.min(...values), Math.max(...values)];
  const [south, north] = span(validPlaces.map(({ latitude }) => latitude));
  const [west, east] = span(validPlaces.map(({ longitude }) => longitude));
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: Math.max((north - south) * 1.4, REACH.quarter),
    longitudeDelta: Math.max((east - west) * 1.4, REACH.quarter),
  };
}

/** Zooms in on the store in front, or shows all stores if its position is unknown. */
export const regionOfStores = (stores: readonly StoreModel[], front?: StoreModel, reach = REACH.quarter) =>
  isPlace(front?.geoPoint)
    ? createRegion(front.geoPoint, reach)
    : regionOfPlaces(stores.map(({ geoPoint }) => geoPoint));

/** A chosen store carries a tick, any other one its number. */
export function storeMarker(
  store: StoreModel,
  { isChosen, isInFront }: { isChosen: boolean; isInFront: boolean },
): MapMarker {
  const ownColor = store.isWarehouse && isHybris ? theme.colors.darkSaffron : theme.colors.primaryColor;
  return {
    id: store.rmsStoreCode,
    latitude: store.geoPoint.latitude,
    longitude: store.geoPoint.longitude,
    title: store.displayName,
    sign: isChosen ? 'tick' : store.index,
    color: legible(isChosen ? theme.colors.primaryColor : ownColor),
    size: isInFront ? 50 : 32,
    isInFront,
  };
}
