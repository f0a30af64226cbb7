import type { RequestCallback } from '@/store/request';
import type { Area } from '../models/Area';
import type { AreaSelectionState } from './areaSelectionReducer';

const PREFIX = 'AreaSelection/';

/** Prefix of the requests to the back end. The first of them loads the watcher's code. */
export const AREA_REQUESTS = 'AreaRequests/';

export const AreaSelectionActionTypes = {
  /** Sets one field of the slice. */
  SET: `${PREFIX}SET_`,
  CHOSEN: `${PREFIX}CHOSEN`,
  SAVE_LOCATION: `${AREA_REQUESTS}SAVE_LOCATION`,
  GET_USER_LOCATION: `${AREA_REQUESTS}GET_USER_LOCATION`,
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
  'activeDeliveryZones',
  'zone',
  'wareHouseCode',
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
  saveActiveDeliveryZones: sets('activeDeliveryZones'),
  saveDateOfLocationPrompt: sets('lastDateOfLocationPrompt'),

  /** All that belongs to one choice at once, so that no screen sees half of it. */
  areaChosen: (area: Area, addressId = '') => ({ type: Types.CHOSEN, payload: { area, addressId } }),

  saveLocation: (payload: { areaCode: string } & Heard) => ({ type: Types.SAVE_LOCATION, payload }),
  getUserLocation: (payload: Heard) => ({ type: Types.GET_USER_LOCATION, payload }),
  /** The country's delivery zones. */
  getLocaleDetails: (payload: Heard = {}) => ({ type: Types.GET_LOCALE_DETAILS, payload }),
};
