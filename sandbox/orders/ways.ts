import type { Carrier } from '../delivery/parcelPlan';
import type { ParcelStep, ReturnStep } from './Order';

const SENT: ParcelStep[] = ['placed', 'packed', 'shipped', 'delivered'];

/** The steps of a parcel when all goes well. */
export const WAYS: Record<Carrier, ParcelStep[]> = {
  courier: SENT,
  fleet: SENT,
  store: SENT,
  vendor: SENT,
  pickUp: ['placed', 'packed', 'ready to collect', 'collected'],
  virtual: ['placed', 'delivered'],
};

/** Other ends of a delivery, with the steps after which they are possible. */
export const ENDS: Partial<Record<ParcelStep, ParcelStep[]>> = {
  cancelled: ['placed', 'packed'],
  'not delivered': ['shipped'],
  'not collected': ['ready to collect'],
};

export const RETURN_WAY: ReturnStep[] = ['return asked', 'return collected', 'refunded'];

/** All steps of a parcel up to the given one. */
export function wayTo(by: Carrier, last: ParcelStep): ParcelStep[] {
  const way = WAYS[by];
  const previousStep = ENDS[last]?.find((step) => way.includes(step));
  return previousStep
    ? [...way.slice(0, way.indexOf(previousStep) + 1), last]
    : way.slice(0, way.indexOf(last) + 1);
}
