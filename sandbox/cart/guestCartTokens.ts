/*
 * Issues random tokens that each open one cart for half an hour, held in a map per world that
 * issuing fills and checking reads.
 */
import { type World, worldState } from '../world';
import { takesEffect } from './cartSwitches';

const LIFE = 30 * 60_000;

interface Token {
  cart: string;
  expiresAt: number;
}

const tokensOf = worldState('tokens of guests’ carts', () => new Map<string, Token>());

/** A token that opens one cart for anybody who has it. */
export function issueCartToken(world: World, cart: string) {
  const tokenString = crypto.randomUUID();
  const expiresAt = Date.now() + LIFE;
  tokensOf(world).set(tokenString, { cart, expiresAt });
  return { token: { tokenString, expirationTime: new Date(expiresAt).toISOString() } };
}

export function opensCart(world: World, tokenString: string | undefined, cart: string): boolean {
  // The switch falls back after this, so tokens issued earlier are lost but later ones work.
  if (takesEffect(world, 'guestCartTokens', 'expire now')) tokensOf(world).clear();
  const token = tokensOf(world).get(tokenString ?? '');
  return token?.cart === cart && token.expiresAt > Date.now();
}
