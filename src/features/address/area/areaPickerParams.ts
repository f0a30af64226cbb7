import type { Area } from '../models/Area';

/** A place as forms and pages hand it on. */
export interface PlaceChoice {
  label: string;
  value: string;
  countryIsoCode?: string;
  isoShortCode?: string;
}

export interface AreaPlaceChoice extends PlaceChoice {
  rmsStoreCode?: string;
  wareHouseCode?: string;
  deliveryZone?: string;
  latitude?: string;
  longitude?: string;
}

export interface AreaPickerParams {
  /** Offers only regions that large items can go to. */
  isForLargeItems?: boolean;
  selectedRegion?: PlaceChoice;
  /** Gets both, once. The third value is the area's store in one root, the region's areas in the other. */
  onCallback?: (region: PlaceChoice, area: AreaPlaceChoice, extra: unknown) => unknown;
  onCancelCallBack?: () => void;
  /** False for a billing address: countries, then their states. */
  isAddingShippingAddress?: boolean;
  /** The first step; "city" when the region is known. */
  value?: 'region' | 'city';
  isForAddress?: boolean;
  /** True when a page asks where to deliver. */
  isFfsAreaSelection?: boolean;
  screenName?: string;
}

export const areaOfChoice = (region: PlaceChoice, area: AreaPlaceChoice): Area => ({
  code: area.value,
  name: area.label,
  regionCode: region.value,
  regionName: region.label,
  storeCode: area.rmsStoreCode ?? '',
  warehouseCode: area.wareHouseCode ?? '',
  zone: area.deliveryZone ?? '',
  shortCode: area.isoShortCode,
});

export const choiceOfArea = (area: Area): AreaPlaceChoice => ({
  label: area.name,
  value: area.code,
  rmsStoreCode: area.storeCode,
  wareHouseCode: area.warehouseCode,
  deliveryZone: area.zone,
  isoShortCode: area.shortCode,
});
