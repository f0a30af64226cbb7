import { type CodeCheck, codesOf } from '../people/oneTimeCodes';
import type { World } from '../world';
import type { Order } from './Order';

/** An order that is paid on delivery is prepared once its shopper has sent back a code. Others need none. */
export function cashCodeOf(world: World, { mobile, payments }: Order) {
  if (payments.every(({ kind }) => kind !== 'cash')) return undefined;
  const unconfirmedPayments = () => payments.filter(({ state }) => state === 'awaits code');
  return {
    /** Sends a code, unless the order is already confirmed. */
    send(): 'sent' | 'too many' | 'confirmed before' {
      if (unconfirmedPayments().length === 0) return 'confirmed before';
      return codesOf(world).send(mobile) ? 'sent' : 'too many';
    },
    check(code: string): CodeCheck | 'confirmed before' {
      if (unconfirmedPayments().length === 0) return 'confirmed before';
      const result = codesOf(world).check(mobile, code);
      if (result === 'right') for (const payment of unconfirmedPayments()) payment.state = 'due';
      return result;
    },
  };
}

export type CashCode = NonNullable<ReturnType<typeof cashCodeOf>>;
