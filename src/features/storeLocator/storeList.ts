/** Names, numbers and distances of stores, and the search among them. */
import { copyWith } from '@/models/model';
import type { StoreModel } from '@/models/StoreModel';
import type { Position } from '@/platform/PositionTypes';
import { isHybris } from '@/root';
import { distanceBetween, isPlace } from '@/utils/distance';
import { matchesSearch } from '@/utils/matchesSearch';
import { startCase } from './startCase';

const CODES = ['locationNumber', 'rmsStoreCode', 'id', 'storeCode', 'name'] as const;

/** The one code by which calls name a store. */
export const storeKey = ({ locationNumber, rmsStoreCode }: StoreModel): string =>
  locationNumber || rmsStoreCode;

/** A store by any of its codes: each back end and each kept record has its own. */
export function findStore(stores: readonly StoreModel[], code = ''): StoreModel | undefined {
  if (!code) return undefined;
  return CODES.map((name) => stores.find((store) => store[name] === code)).find(Boolean);
}

/** Copies with their numbers in this list, because a store may have others elsewhere. */
export const numberStores = (stores: readonly StoreModel[]): StoreModel[] =>
  stores.map((store, place) => copyWith(store, { index: place + 1 }));

/** The store that serves the shopper's area comes first. */
export function putAreaStoreFirst(stores: readonly StoreModel[], areaStore: string): StoreModel[] {
  const servingStore = stores.find(({ rmsStoreCode }) => areaStore && rmsStoreCode === areaStore);
  return numberStores(
    servingStore ? [servingStore, ...stores.filter((store) => store !== servingStore)] : stores,
  );
}

/** Copies of which only the chosen one is marked as the default. */
export const markDefault = (stores: readonly StoreModel[], code: string): StoreModel[] => {
  const defaultStore = findStore(stores, code);
  return stores.map((store) => copyWith(store, { isDefault: store === defaultStore }));
};

/** Copies with their distance, the nearest first. Those without a place come last. */
export function sortByDistance<Point extends { geoPoint: Position; distance?: number }>(
  points: readonly Point[],
  from: Position,
): Point[] {
  const distanceOf = ({ distance = Number.POSITIVE_INFINITY }: Point) => distance;
  return points
    .map((point) =>
      copyWith(point, {
        distance: isPlace(point.geoPoint) ? distanceBetween(from, point.geoPoint) : undefined,
      } as Partial<Point>),
    )
    .sort((one, other) => (distanceOf(one) === distanceOf(other) ? 0 : distanceOf(one) - distanceOf(other)));
}

/** Broadleaf's regions are names, of which a part is enough. The list of regions may write them differently. */
export const storesInRegion = (stores: readonly StoreModel[], region: string): StoreModel[] =>
  stores.filter(({ address }) =>
    isHybris
      ? !region || address.region.isoCode === region
      : startCase(address.stateProvinceRegion).includes(startCase(region)),
  );

/** Stores whose name, address or town contains every typed word. */
export const searchStores = (stores: readonly StoreModel[], typedText: string): StoreModel[] =>
  stores.filter(({ displayName, address }) =>
    matchesSearch(typedText, displayName, address.formattedAddress, address.town, address.area.name),
  );
