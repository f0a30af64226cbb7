import { ConfigHelper } from '@/config/ConfigHelper';
import { isCardWay, wayCodes } from '@/features/orders/waysToPay';
import { isHybris } from '@/root';
import type { Checkout, PayingCard } from './Checkout';
import { CheckoutService } from './CheckoutService';
import type { PaymentWay } from './CheckoutServiceTypes';

/** A way to pay, as the shopper has chosen it. */
export interface WayChoice {
  wayCode: string;
  /** Empty while a new card is typed. */
  cardId: string;
}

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

/** True when the chosen card has run out, or was deleted elsewhere. */
export const isCardGone = ({ cardId }: WayChoice, cards: readonly PayingCard[]): boolean =>
  cardId !== '' && !cards.some(({ id, isExpired }) => id === cardId && !isExpired);

/** True when the chosen way can't pay this cart any more, which has something left to pay. */
export const isWayGone = (choice: WayChoice, checkout: Checkout): boolean =>
  checkout.total > 0 && (!isWayOpen(checkout, choice.wayCode) || isCardGone(choice, checkout.cards));

/**
 * The card selected at first: the last chosen one, else the one in the cart's prices, else the default one; none when the
 * shopper was typing a new one in this step, as Hybris has it.
 */
export function pickInitialCard(
  { cards, cardId }: Checkout,
  lastChoice: WayChoice | undefined,
): PayingCard | undefined {
  const validCards = cards.filter(({ isExpired }) => !isExpired);
  if (isHybris && lastChoice && isCardWay(lastChoice.wayCode) && !lastChoice.cardId) return undefined;
  const lastId = lastChoice?.cardId || cardId;
  return (
    validCards.find(({ id }) => id === lastId) ??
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
