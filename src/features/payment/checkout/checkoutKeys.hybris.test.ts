import { expect, test } from 'vitest';
import type { Checkout } from './Checkout';
import { hasSameDestination } from './checkoutKeys';

const home = {
  addressId: '1',
  isCollected: false,
  destination: { kind: 'home', name: 'Sara', lines: ['Marina'] },
};
const elsewhere = { kind: 'home', name: 'Sara', lines: ['Deira'] };

test.each<[string, object, boolean]>([
  ['the same address under a new id', { addressId: '2' }, true],
  ['an answer that has only the id', { destination: undefined }, true],
  ['an unknown address', { addressId: '', destination: undefined }, true],
  ['another address', { addressId: '2', destination: elsewhere }, false],
  ['a store', { isCollected: true, destination: { ...elsewhere, name: 'Mall' } }, false],
])('%s, compared with the chosen destination', (_, changes, isSame) => {
  expect(hasSameDestination(home as never, { ...home, ...changes } as never as Checkout)).toBe(isSame);
});
