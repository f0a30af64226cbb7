import { request } from '@/store/request';
import { UserRepository } from '../services/UserRepository';
import { UserActions } from './UserActions';
import { defaultFields, shopperPathParams } from './userFields';

export const fetchAddresses = request(UserActions.fetchUserAddresses, {
  call: async () =>
    UserRepository.getAddress({ pathParams: await shopperPathParams(), params: defaultFields() }),
});
