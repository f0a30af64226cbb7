import { type World, worldState } from '../world';
import { findAccount } from './accounts';

const chosenIn = worldState('newsletters', () => new Map<string, string[]>());

const keyOf = (email: string): string => email.trim().toLowerCase();

/** Shops with permission to write to an address, such as "zento-kw". It needs no account. */
export function newslettersOf(world: World, email: string): string[] {
  const account = findAccount(world, email);
  const first = account?.consent ? [`zento-${account.country}`] : [];
  return chosenIn(world).get(keyOf(email)) ?? first;
}

export const chooseNewsletters = (world: World, email: string, shops: string[]): void => {
  chosenIn(world).set(keyOf(email), [...new Set(shops)]);
};
