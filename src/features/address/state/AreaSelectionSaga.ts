import { takeLatest } from 'redux-saga/effects';
import { ConfigHelper } from '@/config/ConfigHelper';
import { request } from '@/store/request';
import { AreaSelectionRepository } from '../services/AreaSelectionRepository';
import { saveAreaOfShopper } from '../services/saveAreaOfShopper';
import { AreaSelectionActions, AreaSelectionActionTypes as Types } from './AreaSelectionActions';

type Fields = Record<string, unknown>;

const saveLocation = request<{ areaCode: string }>({
  name: 'Saving the delivery area',
  call: ({ areaCode }) => saveAreaOfShopper(areaCode),
});

const getUserLocation = request<object, string>({
  name: 'The account’s delivery area',
  async call() {
    const { selectedLocation } = await AreaSelectionRepository.getUserLocation();
    return selectedLocation?.areaCode ?? '';
  },
  answer: (code) => ({
    selectedLocation: code && `${ConfigHelper.getCountryCode().toUpperCase()}_${code}`,
  }),
});

const getLocaleDetails = request<object, Fields[]>({
  name: 'Delivery zones',
  isPublic: true,
  call: AreaSelectionRepository.getFreeShippingDetails,
  success: AreaSelectionActions.saveActiveDeliveryZones,
});

export function* watchAreaSelectionData(): Generator {
  yield takeLatest(Types.SAVE_LOCATION, saveLocation);
  yield takeLatest(Types.GET_USER_LOCATION, getUserLocation);
  yield takeLatest(Types.GET_LOCALE_DETAILS, getLocaleDetails);
}
