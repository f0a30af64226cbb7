import { keepWorldOf, type World, worldState } from '../world';

/** A session at the gateway, for a card that the shopper is going to type. */
export interface CardSession {
  id: string;
  signature: string;
  /** E-mail address of the account that the card may be kept for. */
  owner?: string;
  /** Guid of the cart that the card is to pay. */
  cart?: string;
  /** The gateway's answer about the card. An order repeats it word for word. */
  cardResponse?: Partial<Record<string, string>>;
}

const sessionsIn = worldState('cards to come', () => new Map<string, CardSession>());

export function openCardSession(world: World, owner?: string, cart?: string): CardSession {
  const session: CardSession = {
    id: crypto.randomUUID(),
    signature: crypto.randomUUID(),
    owner,
    cart,
  };
  sessionsIn(world).set(session.id, session);
  keepWorldOf(session.id, world);
  return session;
}

export function findCardSession(world: World, id = '', signature?: string): CardSession | undefined {
  const session = sessionsIn(world).get(id);
  return signature === undefined || session?.signature === signature ? session : undefined;
}
