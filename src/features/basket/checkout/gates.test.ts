import { expect, test, vi } from 'vitest';
import { type CheckoutFacts, type Gate, nextGate } from './gates';

const everything = {
  hasSoldOut: true,
  isDivided: true,
  isShort: async () => true,
  isUpsellDue: true,
  isSignedIn: false,
  wasSignInOffered: false,
  isVirtual: true,
};

test.each<[fact: Partial<CheckoutFacts>, Gate]>([
  [{}, 'soldOut'],
  [{ hasSoldOut: false }, 'division'],
  [{ isDivided: false }, 'shortage'],
  [{ isShort: async () => false }, 'upsell'],
  [{ isUpsellDue: false }, 'signIn'],
  [{ isSignedIn: true }, 'payment'],
  [{ isVirtual: false }, 'delivery'],
])('with %o and all gates before it passed, the next gate is %s', async (fact, gate) => {
  const order = ['hasSoldOut', 'isDivided', 'isShort', 'isUpsellDue', 'isSignedIn', 'isVirtual'];
  const [last = ''] = Object.keys(fact);
  const passedGates = order.slice(0, order.indexOf(last) + 1);
  const clear = Object.fromEntries(
    passedGates.map((name) => [name, name === 'isShort' ? async () => false : name === 'isSignedIn']),
  );
  expect(await nextGate({ ...everything, ...clear })).toBe(gate);
});

test('a guest who went on without an account enters in the delivery step who gets a gift card', async () => {
  const clear = { hasSoldOut: false, isDivided: false, isShort: async () => false };
  expect(await nextGate({ ...everything, ...clear, wasSignInOffered: true })).toBe('delivery');
});

test('the stock is not checked while the basket must be changed anyway', async () => {
  const isShort = vi.fn(async () => true);
  await nextGate({ ...everything, hasSoldOut: false, isShort });
  expect(isShort).not.toHaveBeenCalled();
});
