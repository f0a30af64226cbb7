import { expect, test, vi } from 'vitest';
import { type Departure, type Gate, nextGate } from './gates';

const everything = {
  hasSoldOut: true,
  isDivided: true,
  isShort: async () => true,
  isUpsellDue: true,
  isSignedIn: false,
  isAsked: false,
  isVirtual: true,
};

test.each<[settled: Partial<Departure>, Gate]>([
  [{}, 'soldOut'],
  [{ hasSoldOut: false }, 'division'],
  [{ isDivided: false }, 'shortage'],
  [{ isShort: async () => false }, 'upsell'],
  [{ isUpsellDue: false }, 'signIn'],
  [{ isSignedIn: true }, 'payment'],
  [{ isVirtual: false }, 'delivery'],
])('the next thing in the way, once those before it are settled: %o', async (settled, gate) => {
  const order = ['hasSoldOut', 'isDivided', 'isShort', 'isUpsellDue', 'isSignedIn', 'isVirtual'];
  const [last = ''] = Object.keys(settled);
  const before = order.slice(0, order.indexOf(last) + 1);
  const clear = Object.fromEntries(
    before.map((name) => [name, name === 'isShort' ? async () => false : name === 'isSignedIn']),
  );
  expect(await nextGate({ ...everything, ...clear })).toBe(gate);
});

test('a guest who went on without an account says in the delivery step whom a gift card is for', async () => {
  const clear = { hasSoldOut: false, isDivided: false, isShort: async () => false };
  expect(await nextGate({ ...everything, ...clear, isAsked: true })).toBe('delivery');
});

test('nobody waits for the stock of a basket that has to change anyway', async () => {
  const isShort = vi.fn(async () => true);
  await nextGate({ ...everything, hasSoldOut: false, isShort });
  expect(isShort).not.toHaveBeenCalled();
});
