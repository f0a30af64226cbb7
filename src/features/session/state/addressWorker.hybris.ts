import { request } from '@/store/request';
import { addressChanges } from '../services/addressChanges';
import { UserRepository } from '../services/UserRepository';
import { UserActions } from './UserActions';
import { baseFields } from './userFields';

export const fetchAddresses = request(UserActions.fetchUserAddresses, {
  call: async () => addressChanges.applyTo(await UserRepository.getAddresses({ params: baseFields() })),
});
