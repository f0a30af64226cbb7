import type { Cart } from '../cart/Cart';
import type { CountryCode } from '../catalogue/concepts';
import { countries, rounder } from '../catalogue/countries';
import { exchangeRates } from '../catalogue/prices';
import { Refusal } from '../Refusal';
import { type World, worldState } from '../world';

export interface GiftCard {
  number: string;
  pin: string;
  left: number;
  country: CountryCode;
  wrongPins: number;
}

const MOST_TRIES = 5;

/** What each country's cards are worth at first, in dirhams. The last one has been spent. */
const WORTHS = [50, 200, 5000, 0];

const isInGulf = (country: CountryCode): boolean => country !== 'eg' && country !== 'in';

/** In the Gulf they have 24 digits and a PIN of four, elsewhere 16 and six. */
function cardsFor(country: CountryCode): GiftCard[] {
  const place = String(Object.keys(countries).indexOf(country) + 1);
  return WORTHS.map((worth, at) => ({
    number: `6${place}${at + 1}`.padEnd(isInGulf(country) ? 24 : 16, '0'),
    pin: isInGulf(country) ? `100${at + 1}` : `10000${at + 1}`,
    left: rounder(country)(worth * exchangeRates[country]),
    country,
    wrongPins: 0,
  }));
}

/** Gift cards that somebody has been given. */
export const giftCardsIn = worldState('gift cards', () =>
  (Object.keys(countries) as CountryCode[]).flatMap(cardsFor),
);

export const findGiftCard = (world: World, country: CountryCode, number = ''): GiftCard | undefined =>
  giftCardsIn(world).find((card) => card.number === number && card.country === country);

/** The card pays as much of the cart as it can. */
export function applyGiftCard(world: World, cart: Cart, number: string, pin: string): void {
  const card = findGiftCard(world, cart.country, number);
  if (!card) throw new Refusal('unknown gift card');
  if (card.wrongPins >= MOST_TRIES) throw new Refusal('gift card locked');
  if (card.pin !== pin) {
    card.wrongPins += 1;
    throw new Refusal('wrong pin');
  }
  card.wrongPins = 0;
  if (cart.tenders.some(({ giftCard }) => giftCard === number)) throw new Refusal('gift card in use');
  if (card.left <= 0) throw new Refusal('gift card empty');
  cart.tenders.push({ kind: 'giftCard', giftCard: number });
  cart.version += 1;
}

export function removeGiftCard(cart: Cart, number: string): void {
  cart.tenders = cart.tenders.filter(({ giftCard }) => giftCard !== number);
  cart.version += 1;
}
