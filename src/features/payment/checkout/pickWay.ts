import { ConfigHelper } from '@/config/ConfigHelper';
import { isCardWay, wayCodes } from '@/features/orders/waysToPay';
import { isHybris } from '@/root';
import type { Checkout, PayingCard } from './Checkout';
import { CheckoutService } from './CheckoutService';
import type { PaymentWay } from './CheckoutServiceTypes';

/** A way to pay, as it is remembered for an order. */
export interface WayChoice {
  wayCode: string;
  /** See `getCardKey`. Empty while a new card is typed. */
  cardKey: string;
}

/** Also the same for a typed card and its saved copy, which may have another id. */
export const getCardKey = ({ bin, number, month, year }: PayingCard): string =>
  [bin, number.slice(-4), Number(month), year.slice(-2)].join();

const { APPLEPAY } = wayCodes;

/** Ways to pay that this phone and these goods allow. */
export function adaptWays(checkout: Checkout, fromGiftCard: boolean, hasApplePay: boolean): Checkout {
  const giftCardWays = fromGiftCard ? ConfigHelper.getGiftCardSupportedPaymentModes() : undefined;
  const ways = checkout.ways
    .filter(
      ({ code }) => (code !== APPLEPAY || hasApplePay) && (!giftCardWays || giftCardWays.includes(code)),
    )
    // The phone decides this, not the back end.
    .map((way) => (way.code === APPLEPAY ? { ...way, enabled: true } : way));
  return { ...checkout, ways };
}

export const isWayOpen = ({ ways }: Checkout, wayCode: string): boolean =>
  ways.some(({ code, enabled }) => code === wayCode && enabled);

/** True when this way can pay the cart, which has the price of another one. */
export const mustRepriceFor = (checkout: Checkout, way: PaymentWay): boolean =>
  checkout.total > 0 && isWayOpen(checkout, way.wayCode) && !CheckoutService.isPricedFor(way);

/** True when the chosen card has run out, was deleted elsewhere, or was typed on an earlier visit and not saved. */
const isCardGone = (key: string, cards: readonly PayingCard[]): boolean =>
  key !== '' && !cards.some((card) => getCardKey(card) === key && !card.isExpired);

/** True when the chosen way can't pay this cart any more, which has something left to pay. */
export const isWayGone = ({ wayCode, cardKey }: WayChoice, checkout: Checkout): boolean =>
  checkout.total > 0 && (!isWayOpen(checkout, wayCode) || isCardGone(cardKey, checkout.cards));

/**
 * The card selected at first: the last chosen one, else the one in the cart's prices, else the default one; none when the
 * shopper was typing a new one in this step, as Hybris has it.
 */
export function pickInitialCard(
  { cards, cardId }: Checkout,
  lastChoice: WayChoice | undefined,
): PayingCard | undefined {
  const validCards = cards.filter(({ isExpired }) => !isExpired);
  if (isHybris && lastChoice && isCardWay(lastChoice.wayCode) && !lastChoice.cardKey) return undefined;
  return (
    validCards.find((card) => getCardKey(card) === lastChoice?.cardKey) ??
    validCards.find(({ id }) => id === cardId) ??
    validCards.find(({ isDefault }) => isDefault) ??
    validCards[0]
  );
}

/** The way to pay that the cart must be priced for when the step opens; undefined when it already is. */
export function pickWayToPrice(
  checkout: Checkout,
  lastChoice: WayChoice | undefined,
): PaymentWay | undefined {
  const { total, wayCode, ways, cardId, pricedBin, cardSaving } = checkout;
  const card = pickInitialCard(checkout, lastChoice);
  // The way that was chosen on an earlier visit, or on another phone, may not exist here.
  const preferredCodes = [lastChoice?.wayCode, wayCode, ...ways.map(({ code }) => code).filter(isCardWay)];
  const openCode = preferredCodes.find((code = '') => isWayOpen(checkout, code));
  if (total > 0 && openCode !== wayCode) return openCode ? { wayCode: openCode, card } : undefined;
  if (!isCardWay(wayCode)) return undefined;
  if (card) return card.id === cardId || card.bin === pricedBin ? undefined : { wayCode, card };
  // A card that was typed on an earlier visit is gone, so its discount must go too.
  return pricedBin !== '' || (isHybris && cardSaving > 0) ? { wayCode } : undefined;
}
