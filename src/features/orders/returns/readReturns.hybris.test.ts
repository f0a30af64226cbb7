/*
 * Checks the notes and articles that readReturns makes of Hybris return details.
 */
import { expect, test } from 'vitest';
import { readReturns } from './readReturns';

const details = { returnDescriptionShortMessage: 'Missed', returnDescriptionDetailsMessage: 'Ask again' };

// In the second row all three texts are present; returnDiscriptionMessage wins over the other two
// and leaves the title empty.
test.each([
  [details, 'Missed', 'Ask again'],
  [{ ...details, returnDiscriptionMessage: 'Nobody was there' }, '', 'Nobody was there'],
])('a failed collection is explained by whichever texts the back end sends: %o', (texts, title, text) => {
  const status = { returnStatusMessage: 'Order pickup failed', ...texts };
  const [{ note }] = readReturns({ returnDetails: [{ returnStatusAndMessage: status }] });
  expect(note).toEqual({ title, text, isHighlighted: true });
});

test('a return of a bundle lists its articles', () => {
  const status = { code: 'RI' };
  const parts = ['shirt', 'vase'].map((name) => ({ product: { code: name, name }, status }));
  const [{ items }] = readReturns({ returnDetails: [{ entries: [{ status, entries: parts }] }] });
  // The outer entry has no product of its own, so only its two parts are listed, in their order.
  expect(items.map(({ line }) => line.productName)).toEqual(['shirt', 'vase']);
});
