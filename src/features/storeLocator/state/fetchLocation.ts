import { request } from '@/store/request';
import { StoreLocatorRepository } from '../services/StoreLocatorRepository';
import { StoreLocatorActions } from './StoreLocatorActions';

export const fetchLocation = request({
  name: 'Stores of the country',
  isPublic: true,
  call: () => StoreLocatorRepository.getLocation(),
  success: StoreLocatorActions.getLocationSuccess,
  failure: StoreLocatorActions.getLocationFailure,
});
