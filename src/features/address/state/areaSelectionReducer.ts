import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { CommonActionTypes } from '@/store/CommonActions';
import type { Area } from '../models/Area';
import { areaCodeInStore } from '../models/areaCode';
import { OWN_FIELDS, AreaSelectionActionTypes as Types } from './AreaSelectionActions';

type Fields = Record<string, unknown>;

export interface AreaSelectionState {
  /** The area's code. Hybris puts the country before it. */
  areaCode: string;
  areaName: string;
  regionCode: string;
  rmsStoreCode: string;
  wareHouseCode: string;
  selectedAddressId: string;
  activeDeliveryZones: Fields[];
  zone: string;
  lastDateOfLocationPrompt?: string;
}

export const initialAreaSelectionState: AreaSelectionState = {
  areaCode: '',
  areaName: '',
  regionCode: '',
  rmsStoreCode: '',
  wareHouseCode: '',
  selectedAddressId: '',
  activeDeliveryZones: [],
  zone: '',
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
    })
    // The area stays, because it belongs to the phone's place. The address goes with the shopper.
    .addCase(CommonActionTypes.RESET_USER_STATE, (state) => {
      state.selectedAddressId = '';
    });
});
