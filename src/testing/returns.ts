import { isHybris } from '@/root';
import { openCart } from '../../sandbox/cart/carts';
import { add } from '../../sandbox/cart/changes';
import { balanceOf } from '../../sandbox/loyalty/ledger';
import { askReturn } from '../../sandbox/orders/cancelAndReturn';
import type { Order, ParcelStep, ReturnStep } from '../../sandbox/orders/Order';
import { findOrder } from '../../sandbox/orders/orders';
import { placeOrder } from '../../sandbox/orders/placeOrder';
import { step } from '../../sandbox/orders/step';
import { lastStep } from '../../sandbox/orders/worth';
import { findAccount } from '../../sandbox/people/accounts';
import type { World } from '../../sandbox/world';
import { special } from './catalogue';
import { sandbox } from './sandbox';

type Goods = Partial<Record<keyof typeof special, number>>;

/** An order of a minute ago, paid by card, by default in this root's back end. */
export function heldOrder(
  email: string,
  goods: Goods,
  source: Order['source'] = isHybris ? 'hybris' : 'broadleaf',
) {
  const world = sandbox.shared;
  const { country, addresses } = findAccount(world, email)!;
  const cart = openCart(world, country, email);
  cart.lines = [];
  for (const [name, quantity] of Object.entries(goods)) {
    const { colours } = special[name as keyof Goods];
    add(world, cart, { code: colours[0].skus[0].sku, quantity });
  }
  Object.assign(cart, { delivery: { address: addresses[0] }, tenders: [{ kind: 'card' }] });
  const order = placeOrder(world, cart, { source, email, mobile: '' });
  order.placedAt -= 60_000;
  const { number } = order;
  const storedOrder = (): Order => findOrder(world, number)!;
  const isCancelled = (parcel: Order['parcels'][number]) => lastStep(parcel) === 'cancelled';
  return {
    number,
    /** Moves all parcels that aren't cancelled to this step, or only those of one carrier. */
    move(name: ParcelStep, by?: string): void {
      const parcels = storedOrder().parcels.filter(
        (parcel) => !isCancelled(parcel) && (!by || parcel.by === by),
      );
      for (const parcel of parcels) step(world, storedOrder(), parcel, name);
    },
    /** Requests the return of one piece of the first line. */
    askReturn(): void {
      askReturn(world, storedOrder(), [{ entry: 0, quantity: 1, reason: 'TOO_BIG', note: '' }], 'source');
    },
    moveReturn(at: number, ...names: ReturnStep[]): void {
      for (const name of names) step(world, storedOrder(), storedOrder().returns[at], name);
    },
    /** Cancelled items, as pairs of line and quantity. */
    cancelled: () =>
      storedOrder()
        .parcels.filter(isCancelled)
        .flatMap(({ items }) => items.map(({ entry, quantity }) => [entry, quantity]))
        .sort(),
    returns: () => storedOrder().returns,
    loseMail(): void {
      storedOrder().parcels[0].isMailLost = true;
    },
  };
}

export const refundsOf = (email: string): number => balanceOf(sandbox.shared, email, 'refunds');

/** Makes the next request whose path contains this text fail. */
export const spoilAnswer = (path: string, failure: World['faults'][number]['failure'], delay = 0): void => {
  sandbox.shared.faults.push({ path, times: 1, delay, failure });
};
