import { findShopper, type SavedCard } from '../catalogue/shoppers';
import { type World, worldState } from '../world';

const MONTH = 30 * 24 * 60 * 60 * 1000;

/** A shopper's card at the gateway. Its whole number isn't stored. */
export interface Card extends Omit<SavedCard, 'expiresInMonths'> {
  token: string;
  expires: Date;
  /** Blocked by the bank for good. */
  isBlocked?: boolean;
  /** Rises with each change. */
  version: number;
}

/** Cards by the account's e-mail address. */
const walletsIn = worldState('cards', () => new Map<string, Card[]>());

export function cardsOf(world: World, owner: string): Card[] {
  const shopper = findShopper(owner);
  const cards =
    walletsIn(world).get(owner) ??
    (shopper?.cards ?? []).map(({ expiresInMonths, ...card }, at) => ({
      ...card,
      token: `${shopper?.id}-${at + 1}`,
      expires: new Date(Date.now() + expiresInMonths * MONTH),
      version: 0,
    }));
  walletsIn(world).set(owner, cards);
  return cards;
}

export const findCard = (world: World, owner: string, token = ''): Card | undefined =>
  cardsOf(world, owner).find((card) => card.token === token);

/** "411111******1111" */
export const shownNumber = ({ bin, lastDigits }: Pick<Card, 'bin' | 'lastDigits'>): string =>
  `${bin}******${lastDigits}`;

/** Saves a card for later orders. */
export function saveCard(world: World, owner: string, card: Omit<Card, 'version' | 'isDefault'>): Card {
  const cards = cardsOf(world, owner);
  const newCard = { ...card, version: 0, isDefault: cards.length === 0 };
  cards.push(newCard);
  return newCard;
}

export function preferCard(world: World, owner: string, chosen: Card): void {
  for (const card of cardsOf(world, owner)) {
    if (card.isDefault !== (card === chosen)) card.version += 1;
    card.isDefault = card === chosen;
  }
}

/** Removes a card. If it was the default, another one becomes it. */
export function removeCard(world: World, owner: string, gone: Card): void {
  const cards = cardsOf(world, owner);
  cards.splice(cards.indexOf(gone), 1);
  if (gone.isDefault && cards[0]) preferCard(world, owner, cards[0]);
}
