import type { RequestCallback } from '@/store/request';
import type { Area } from '../models/Area';
import type { AreaSelectionState } from './areaSelectionReducer';

const PREFIX = 'AreaSelection/';

/** What the back end is asked for: the watcher's code comes with the first of these. */
export const AREA_REQUESTS = 'AreaRequests/';

export const AreaSelectionActionTypes = {
  /** One field of the slice. */
  SET: `${PREFIX}SET_`,
  CHOSEN: `${PREFIX}CHOSEN`,
  NAME_FAILURE: `${PREFIX}AREA_NAME_FAILURE`,
  SAVE_LOCATION: `${AREA_REQUESTS}SAVE_LOCATION`,
  GET_USER_LOCATION: `${AREA_REQUESTS}GET_USER_LOCATION`,
  GET_AREA_REGION_LOCATION: `${AREA_REQUESTS}GET_AREA_REGION_LOCATION`,
  GET_LOCALE_DETAILS: `${AREA_REQUESTS}GET_LOCALE_DETAILS`,
} as const;

const Types = AreaSelectionActionTypes;

/** The fields that screens write one by one. */
export const OWN_FIELDS = [
  'areaName',
  'areaCode',
  'regionCode',
  'rmsStoreCode',
  'selectedAddressId',
  'areaAndRegions',
  'activeDeliveryZones',
  'countryDbCode',
  'zone',
  'selectedEmirateDetails',
  'updateMapLocationData',
  'areaSelectionABTesting',
  'isEnabledEarlyDeliveryTag',
  'wareHouseCode',
  'fulfillmentPayload',
  'lastDateOfLocationPrompt',
] as const satisfies (keyof AreaSelectionState)[];

type OwnField = (typeof OWN_FIELDS)[number];

const sets =
  <Field extends OwnField>(field: Field) =>
  (payload?: AreaSelectionState[Field]) => ({ type: Types.SET + field, payload });

interface Heard {
  onCallback?: RequestCallback;
}

export const AreaSelectionActions = {
  saveAreaName: sets('areaName'),
  saveAreaCode: sets('areaCode'),
  saveRegionCode: sets('regionCode'),
  saveRmsStoreCode: sets('rmsStoreCode'),
  saveSelectedAddressId: sets('selectedAddressId'),
  saveAreaAndRegions: sets('areaAndRegions'),
  saveActiveDeliveryZones: sets('activeDeliveryZones'),
  saveCountryDBCode: sets('countryDbCode'),
  setZonesFromAreaAndRegions: sets('zone'),
  getReverseGeocodeLocation: sets('selectedEmirateDetails'),
  getUpdateMapLocation: sets('updateMapLocationData'),
  saveAreaSelectionABTesting: sets('areaSelectionABTesting'),
  saveEarlyDeliveryTag: sets('isEnabledEarlyDeliveryTag'),
  saveWareHouseCode: sets('wareHouseCode'),
  saveFulfillmentPayload: sets('fulfillmentPayload'),
  saveDateOfLocationPrompt: sets('lastDateOfLocationPrompt'),

  /** All that belongs to one choice at once, so that no screen sees half of it. */
  areaChosen: (area: Area, addressId = '') => ({ type: Types.CHOSEN, payload: { area, addressId } }),
  areaNameFailure: (error: string) => ({ type: Types.NAME_FAILURE, error }),

  saveLocation: (payload: { areaCode: string } & Heard) => ({ type: Types.SAVE_LOCATION, payload }),
  getUserLocation: (payload: Heard) => ({ type: Types.GET_USER_LOCATION, payload }),
  getAreaRegionLocation: (payload: { areaCode?: string } & Heard = {}) => ({
    type: Types.GET_AREA_REGION_LOCATION,
    payload,
  }),
  /** The country's own code and its delivery zones. */
  getLocaleDetails: (payload: Heard = {}) => ({ type: Types.GET_LOCALE_DETAILS, payload }),
};
