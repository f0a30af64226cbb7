import { findShopper } from '../catalogue/shoppers';
import type { List } from '../panel/List';
import { accountsOf, wholeMobileOf } from './accounts';

export const peopleList: List = {
  key: 'people',
  title: 'People to sign in as',
  rows: (world) =>
    accountsOf(world)
      .map((account) => ({
        id: account.id,
        name: `${account.firstName} ${account.lastName}`,
        email: account.email,
        password: account.signIn === 'password' ? account.password : account.signIn,
        mobile: wholeMobileOf(account) && `+${wholeMobileOf(account)}`,
        area: account.area,
        addresses: account.addresses.map(({ line1, area }) => `${line1} (${area})`).join(', '),
      }))
      // Newly registered shoppers come first.
      .sort((one, other) => Number(!!findShopper(one.email)) - Number(!!findShopper(other.email))),
};
