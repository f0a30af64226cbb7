import { request } from '@/store/request';
import { UserRepository } from '../services/UserRepository';
import { UserActions } from './UserActions';
import { baseFields, shopperPathParams } from './userFields';

export const fetchAddresses = request(UserActions.fetchUserAddresses, {
  call: async () =>
    UserRepository.getAddresses({ pathParams: await shopperPathParams(), params: baseFields() }),
});
