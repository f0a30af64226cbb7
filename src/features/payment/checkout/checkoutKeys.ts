import type { TenderKinds } from '@/features/cart/models/Tender';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { isHybris } from '@/root';
import { wordsOf } from '@/utils/matchesSearch';
import type { Checkout } from './Checkout';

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

/** Back ends tidy up what was typed, so only the words count. */
const getDestinationWords = ({ destination }: Checkout): string =>
  destination ? wordsOf([destination.kind, destination.name, ...destination.lines].join(' ')).join() : '';

/** The id of the order's destination, or what stands for it. Some Hybris answers only have its id or name. */
function getDestinationKey(checkout: Checkout): string | undefined {
  const { isCollected, addressId, destination } = checkout;
  if (isHybris) return isCollected ? destination?.name : addressId;
  return destination?.id || getDestinationWords(checkout);
}

/** Also true while one of them is unknown. The same address may get a new id each time that it is sent. */
export function hasSameDestination(one: Checkout, other: Checkout): boolean {
  const [key, otherKey] = [one, other].map(getDestinationKey);
  const [words, otherWords] = [one, other].map(getDestinationWords);
  return !key || !otherKey || key === otherKey || (words !== '' && words === otherWords);
}
