import { type Account, accountsOf, wholeMobileOf } from '../people/accounts';
import { type CodeCheck, codesOf } from '../people/oneTimeCodes';
import { type World, worldState } from '../world';

/** An order that is paid on delivery: it is prepared once its shopper has sent back a code. */
export interface CashOrder {
  code: string;
  /** With the dialling code. */
  mobile: string;
  /** The shopper's account; a guest's order is opened by the token of its cart. */
  owner?: string;
  cart?: string;
  isConfirmed: boolean;
}

/** Every shopper with a number has one that waits. */
const waitingOrder = (account: Account): CashOrder => ({
  code: `${account.id}01`,
  mobile: wholeMobileOf(account),
  owner: account.id,
  isConfirmed: false,
});

export const cashOrdersOf = worldState(
  'cash orders',
  (world) =>
    new Map(
      accountsOf(world)
        .filter(wholeMobileOf)
        .map((account) => [`${account.id}01`, waitingOrder(account)]),
    ),
);

/** The code of one order. Nothing more is sent or checked for an order that is confirmed. */
export const orderCodeOf = (world: World, order: CashOrder) => ({
  send(): 'sent' | 'too many' | 'confirmed before' {
    if (order.isConfirmed) return 'confirmed before';
    return codesOf(world).send(order.mobile) ? 'sent' : 'too many';
  },
  check(code: string): CodeCheck | 'confirmed before' {
    if (order.isConfirmed) return 'confirmed before';
    const result = codesOf(world).check(order.mobile, code);
    order.isConfirmed = result === 'right';
    return result;
  },
});
