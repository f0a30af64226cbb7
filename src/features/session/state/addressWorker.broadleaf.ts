import { LocaleService } from '@/i18n/LocaleService';
import type { Address } from '@/models/Address';
import { request } from '@/store/request';
import { listAddresses } from '../broadleaf/listAddresses';
import { isDeliverable } from '../services/addressChanges';
import { UserActions } from './UserActions';

const sortDefaultFirst = (addresses: Address[]): Address[] =>
  [...addresses].sort((one, other) => Number(other.isDefaultAddress) - Number(one.isDefaultAddress));

export const fetchAddresses = request(UserActions.fetchUserAddresses, {
  async call() {
    const cq = `country==${LocaleService.current().countryCode}`;
    const addresses = await listAddresses({ cq });
    return sortDefaultFirst(addresses.filter(isDeliverable));
  },
});
