import type { Cart } from '../cart/Cart';
import { find } from '../catalogue/catalogue';
import type { CountryCode } from '../catalogue/concepts';
import { countries, rounder } from '../catalogue/countries';
import { exchangeRates } from '../catalogue/prices';
import type { Text } from '../catalogue/types';
import { sendMessage } from '../messages/messages';
import type { Order, Parcel } from '../orders/Order';
import { findAccount } from '../people/accounts';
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

/** First values of each country's cards, in dirhams. The last one has been spent. */
const WORTHS = [50, 200, 5000, 0];

const isInGulf = (country: CountryCode): boolean => country !== 'eg' && country !== 'in';

/** Cards have 24 digits and a PIN of four in the Gulf, elsewhere 16 and six. */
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

/** Gift cards that shoppers have received. */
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

const digits = (count: number): string =>
  Array.from({ length: count }, () => Math.floor(Math.random() * 10)).join('');

function issue(world: World, country: CountryCode, worth: number): GiftCard {
  const [length, pinLength] = isInGulf(country) ? [24, 4] : [16, 6];
  const card = {
    number: `7${digits(length - 1)}`,
    pin: digits(pinLength),
    left: worth,
    country,
    wrongPins: 0,
  };
  giftCardsIn(world).push(card);
  return card;
}

const cardMessage = (name: string, worth: string, note: string, { number, pin }: GiftCard): Text => ({
  en: `Dear ${name || 'customer'}, here is your gift card of ${worth}. ${note} Number ${number}, PIN ${pin}.`,
  ar: `${name || 'عميلنا العزيز'}، إليك بطاقة هدية بقيمة ${worth}. ${note} الرقم ${number}، الرمز السري ${pin}.`,
});

/** Sends the gift cards to their receivers, or to the buyer if there is none. */
export function sendGiftCards(
  world: World,
  { lines, country, email: buyer }: Order,
  { items }: Parcel,
): void {
  for (const { entry, quantity } of items) {
    const { sku, inscription = {} } = lines[entry];
    const article = find(sku);
    if (article?.product.item !== 'egiftcard') continue;
    const { now: worth } = (article.sku.prices ?? article.product.prices)[country];
    const { Full_Name: name = '', Email: email = buyer, Note: note = '' } = inscription;
    const language = findAccount(world, email)?.language ?? 'en';
    for (let at = 0; at < quantity; at += 1) {
      const card = issue(world, country, worth);
      const text = cardMessage(name, `${countries[country].currency} ${worth}`, note && `“${note}”`, card);
      sendMessage(world, email, text[language]);
    }
  }
}
