import type { TenderKinds } from '@/features/cart/models/Tender';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { isHybris } from '@/root';
import { wordsOf } from '@/utils/matchesSearch';
import type { Checkout, Destination } from './Checkout';

/**
 * All that pays or lowers the order, or only tenders of these kinds, to compare. Totals are left out, as another phone
 * may change them.
 */
export function tendersKey(checkout: Checkout | null, kinds?: TenderKinds): string {
  if (!checkout) return '';
  const { cart, points } = checkout;
  const tenders = getTendersAndCodes(cart).filter(({ kind }) => !kinds || kinds.includes(kind));
  const otherMoney = kinds ? [] : [points?.used, cart.donationAmount.value];
  return JSON.stringify([otherMoney, tenders.map(({ kind, id }) => [kind, id])]);
}

/** All choices made in the payment step, to compare. */
export const wayAndTendersKey = (checkout: Checkout | null): string =>
  [checkout?.wayCode, checkout?.cardId, checkout?.pricedBin, tendersKey(checkout)].join();

/** Back ends tidy up what was typed. */
const getDestinationWords = ({ kind, name, lines }: Destination): string =>
  [kind, ...wordsOf([name, ...lines].join(' '))].join(' ');

/** The order's destination, to compare. Some Hybris answers only have its id or name. */
function destinationKey({ isCollected, addressId, destination }: Checkout): string | undefined {
  if (isHybris) return isCollected ? destination?.name : addressId;
  return destination && (destination.id || getDestinationWords(destination));
}

/** Also true while one of them is unknown. The same address may get a new id each time that it is sent. */
export function hasSameDestination(one: Checkout, other: Checkout): boolean {
  const [key, otherKey] = [destinationKey(one), destinationKey(other)];
  if (!key || !otherKey || key === otherKey) return true;
  const [words, otherWords] = [one, other].map(
    ({ destination }) => destination && getDestinationWords(destination),
  );
  return words !== undefined && words === otherWords;
}
