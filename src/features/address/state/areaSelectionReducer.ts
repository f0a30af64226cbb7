import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { CommonActionTypes } from '@/store/CommonActions';
import type { Area } from '../models/Area';
import { areaCodeInStore } from '../models/areaCode';
import { OWN_FIELDS, AreaSelectionActionTypes as Types } from './AreaSelectionActions';

type Fields = Record<string, unknown>;

export interface PlaceOption {
  label: string;
  value: string;
}

export interface AreaSelectionState {
  /** As the root writes it: Hybris puts the country before it. */
  areaCode: string;
  areaName: string;
  regionCode: string;
  rmsStoreCode: string;
  wareHouseCode: string;
  selectedAddressId: string;
  /** Every area of the country with its region, as JSON. */
  areaAndRegions: Fields[];
  activeDeliveryZones: Fields[];
  zone: string;
  countryDbCode: string;
  selectedEmirateDetails?: { region?: PlaceOption; city?: PlaceOption };
  updateMapLocationData?: Fields;
  areaSelectionABTesting?: unknown;
  lastDateOfLocationPrompt?: string;
  isEnabledEarlyDeliveryTag: boolean;
  fulfillmentPayload?: Fields;
  loaders: { areaName: boolean };
  error: { areaName: string };
}

export const initialAreaSelectionState: AreaSelectionState = {
  areaCode: '',
  areaName: '',
  regionCode: '',
  rmsStoreCode: '',
  wareHouseCode: '',
  selectedAddressId: '',
  areaAndRegions: [],
  activeDeliveryZones: [],
  zone: '',
  countryDbCode: '',
  isEnabledEarlyDeliveryTag: false,
  loaders: { areaName: false },
  error: { areaName: '' },
};

interface Chosen extends UnknownAction {
  payload: { area: Area; addressId: string };
}

export const areaSelectionReducer = createReducer(initialAreaSelectionState, (builder) => {
  for (const field of OWN_FIELDS) {
    builder.addCase<string, UnknownAction & { payload: unknown }>(Types.SET + field, (state, { payload }) => {
      (state as Fields)[field] = payload ?? initialAreaSelectionState[field];
    });
  }
  builder
    .addCase<string, Chosen>(Types.CHOSEN, (state, { payload: { area, addressId } }) => {
      state.areaCode = areaCodeInStore(area.code);
      state.areaName = area.name;
      state.regionCode = area.regionCode;
      state.rmsStoreCode = area.storeCode;
      state.wareHouseCode = area.warehouseCode;
      state.zone = area.zone;
      state.selectedAddressId = addressId;
      state.error.areaName = '';
    })
    .addCase<string, UnknownAction & { error: string }>(Types.NAME_FAILURE, (state, { error }) => {
      state.error.areaName = error;
    })
    // The area belongs to where the phone is; the address and the pin to who has left.
    .addCase(CommonActionTypes.RESET_USER_STATE, (state) => {
      state.selectedAddressId = '';
      state.updateMapLocationData = undefined;
      state.selectedEmirateDetails = undefined;
      state.fulfillmentPayload = undefined;
    });
});
