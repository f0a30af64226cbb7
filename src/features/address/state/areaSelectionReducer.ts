import { createReducer } from '@reduxjs/toolkit';
import { CommonActions } from '@/store/CommonActions';
import { areaCodeInStore } from '../models/areaCode';
import { AreaSelectionActions } from './AreaSelectionActions';

export interface AreaSelectionState {
  /** The area's code. Hybris puts the country before it. */
  areaCode: string;
  areaName: string;
  regionCode: string;
  rmsStoreCode: string;
  wareHouseCode: string;
  selectedAddressId: string;
  lastDateOfLocationPrompt?: string;
}

export const initialAreaSelectionState: AreaSelectionState = {
  areaCode: '',
  areaName: '',
  regionCode: '',
  rmsStoreCode: '',
  wareHouseCode: '',
  selectedAddressId: '',
};

export const areaSelectionReducer = createReducer(initialAreaSelectionState, (builder) => {
  builder
    .addCase(AreaSelectionActions.saveDateOfLocationPrompt, (state, { payload }) => {
      state.lastDateOfLocationPrompt = payload;
    })
    .addCase(AreaSelectionActions.areaChosen, (state, { payload: { area, addressId } }) => {
      state.areaCode = areaCodeInStore(area.code);
      state.areaName = area.name;
      state.regionCode = area.regionCode;
      state.rmsStoreCode = area.storeCode;
      state.wareHouseCode = area.warehouseCode;
      state.selectedAddressId = addressId;
    })
    // Keeps the area, because it belongs to the phone's location. The address belongs to the shopper.
    .addCase(CommonActions.resetUserState, (state) => {
      state.selectedAddressId = '';
    });
});
