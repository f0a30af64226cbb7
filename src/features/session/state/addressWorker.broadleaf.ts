import { LocaleService } from '@/i18n/LocaleService';
import type { Address } from '@/models/Address';
import { request } from '@/store/request';
import { listAddresses } from '../broadleaf/listAddresses';
import { UserActions } from './UserActions';

const sortDefaultFirst = (addresses: Address[]): Address[] =>
  [...addresses].sort((one, other) => Number(other.isDefaultAddress) - Number(one.isDefaultAddress));

/** False for typed billing addresses: their region is a country, and their area a state. */
const isDeliverable = ({ country, regionCode }: Address): boolean =>
  regionCode === '' || regionCode !== country;

export const fetchAddresses = request(UserActions.fetchUserAddresses, {
  async call() {
    const cq = `country==${LocaleService.current().countryCode}`;
    const addresses = await listAddresses({ cq });
    return sortDefaultFirst(addresses.filter(isDeliverable));
  },
});
