import { request } from '@/store/request';
import { UserRepository } from '../services/UserRepository';
import { UserActions } from './UserActions';
import { baseFields, shopperIds } from './userFields';

export const fetchAddresses = request(UserActions.fetchUserAddresses, {
  call: async () => UserRepository.getAddress({ pathParams: await shopperIds(), params: baseFields() }),
});
