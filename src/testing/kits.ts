import { expect, vi } from 'vitest';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { type KitCall, kitCallsOf } from '../../sandbox/kits/kitCalls';
import { allQuiet } from './allQuiet';
import { sandbox } from './sandbox';

/** Calls to another company's kit, including refused ones. */
export const getKitCalls = (kit: string): KitCall[] =>
  kitCallsOf(sandbox.shared).filter((call) => call.kit === kit);
export const refusedByKits = (): string[] =>
  kitCallsOf(sandbox.shared).flatMap(({ kit, refused }) => (refused ? [`${kit}: ${refused}`] : []));

let ends = 0;

/**
 * All calls to a kit for events up to now. Events are sent in order, so when an extra last one has arrived, all others
 * have too.
 */
export async function waitForKitEvents(kit: 'TagManager' | 'GoogleAnalytics'): Promise<unknown[][]> {
  await allQuiet();
  ends += 1;
  const end = `the_end_${ends}`;
  AnalyticsServiceHelper.trackEvent({ event: end });
  AnalyticsServiceHelper.trackGa4CustomEvent(end);
  const eventFacts = () => getKitCalls(kit).map(({ facts }) => facts);
  await vi.waitFor(() => expect(JSON.stringify(eventFacts())).toContain(`"${end}"`));
  return eventFacts().filter((facts) => !JSON.stringify(facts).includes('"the_end_'));
}

interface Sale {
  revenue: number;
  tax: number;
  shipping: number;
  coupon: readonly string[] | '';
  products: { price: number; quantity: number }[];
}

/** Orders that were reported up to now. Only the tag manager is told of them in both roots. */
export async function waitForSales(): Promise<Sale[]> {
  const events = (await waitForKitEvents('TagManager')) as {
    event: string;
    ecommerce: { purchase: { actionField: Omit<Sale, 'products'>; products: Sale['products'] } };
  }[][];
  return events.flatMap(([{ event, ecommerce }]) =>
    event === 'transaction'
      ? [{ ...ecommerce.purchase.actionField, products: ecommerce.purchase.products }]
      : [],
  );
}
