import { expect, test } from 'vitest';
import { readSearchProduct } from './hitReader';

test.each([
  [{ visible: true }, true],
  [{ visible: false }, false],
  [{ visibility: false }, false],
  [{}, true],
])('a label is shown unless the index hides it: %j', (badge, expected) => {
  const { badges } = readSearchProduct({ objectID: '1', badge: [badge] }, 'AED');
  expect(badges[0].visibility).toBe(expected);
});
