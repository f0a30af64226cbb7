import { countries } from '../../catalogue/countries';
import { type Shopper, shoppers } from '../../catalogue/shoppers';
import { type World, worldState } from '../../world';

/** The accounts of one world, free to change: passwords, numbers, addresses. */
export const accountsOf = worldState('accounts', () =>
  Object.values(shoppers)
    .filter(({ email }) => email)
    .map((shopper) => structuredClone(shopper)),
);

const digits = (text: string): string => text.replace(/\D/g, '');

/** By e-mail address, or by mobile number with its dialling code. */
export function findAccount(world: World, name = ''): Shopper | undefined {
  const wanted = name.trim().toLowerCase();
  return accountsOf(world).find(({ email, mobile, country }) =>
    wanted.includes('@') ? email === wanted : countries[country].dialling + mobile.number === digits(wanted),
  );
}
