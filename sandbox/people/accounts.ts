import { countries } from '../catalogue/countries';
import {
  everybody,
  type Loyalty,
  type Shopper,
  type ShopperAddress,
  shoppers,
  type Wallet,
} from '../catalogue/shoppers';
import { takeOverOrders } from '../orders/orders';
import { type World, worldState } from '../world';
import type { MobileNumber } from './mobileNumbers';

/** A saved address, with its recipient if that is somebody else. */
export interface SavedAddress extends ShopperAddress {
  fullName?: string;
  /** The number with its dialling code. */
  phone?: string;
}

/** A shopper's account. Money and points are in the ledger, cards at the gateway. */
export interface Account extends Omit<Shopper, 'wallet' | 'loyalty' | 'cards'> {
  wallet: Pick<Wallet, 'state'>;
  loyalty: Omit<Loyalty, 'points'>;
  addresses: SavedAddress[];
  /** Set for billing addresses, in any country: the address as the app wrote it. */
  billTo?: Record<string, unknown> & { id: string };
  /** Area for deliveries; empty until one is chosen. */
  area: string;
  /** Set for shoppers who have signed up since this world began. */
  signedUpAt?: number;
  /** Attributes that the app saves, unchanged. */
  attributes: Record<string, unknown>;
  gender?: string;
  dateOfBirthDay?: string;
  dateOfBirthMonth?: string;
}

/** The accounts of one world, free to change: passwords, numbers, addresses. */
export const accountsOf = worldState('accounts', (): Account[] =>
  everybody.map((shopper) => ({ ...structuredClone(shopper), area: '', attributes: {} })),
);

const digits = (text: string): string => text.replace(/\D/g, '');

/** The number with its dialling code; empty without a number. */
export const wholeMobileOf = ({ mobile, country }: Account): string =>
  mobile.number && countries[country].dialling + mobile.number;

/** Finds an account by e-mail address, or by mobile number with its dialling code. */
export function findAccount(world: World, name = ''): Account | undefined {
  const emailOrMobile = name.trim().toLowerCase();
  if (!emailOrMobile) return undefined;
  return accountsOf(world).find((account) =>
    emailOrMobile.includes('@')
      ? account.email === emailOrMobile
      : wholeMobileOf(account) === digits(emailOrMobile),
  );
}

/** Tells whether the number belongs to somebody else. */
export const isMobileTaken = (world: World, { whole }: MobileNumber, self?: Account): boolean =>
  accountsOf(world).some(
    (account) =>
      wholeMobileOf(account) === whole && (account.id !== self?.id || account.mobile.usedByAnother),
  );

/** Gives a confirmed number to the shopper, and takes it from others. */
export function takeMobile(world: World, { whole, national }: MobileNumber, owner: Account): void {
  for (const account of accountsOf(world)) {
    if (wholeMobileOf(account) === whole) account.mobile = { ...account.mobile, number: '', verified: false };
  }
  owner.mobile = { number: national, withDialling: true, verified: true, usedByAnother: false };
}

type Person = Pick<Account, 'email' | 'password' | 'firstName' | 'lastName' | 'country'> & Partial<Account>;

/** Creates an empty account. */
export function addAccount(world: World, person: Person): Account {
  const accounts = accountsOf(world);
  const account: Account = {
    ...structuredClone(shoppers.newcomer),
    mobile: { number: '', withDialling: true, verified: false, usedByAnother: false },
    area: '',
    attributes: {},
    ...person,
    id: String(900_000 + accounts.length),
    signedUpAt: Date.now(),
    email: person.email.trim().toLowerCase(),
  };
  accounts.push(account);
  takeOverOrders(world, account.email);
  return account;
}
