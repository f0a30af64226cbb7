import { expect, test } from 'vitest';
import { readReturns } from './readReturns';

const details = { returnDescriptionShortMessage: 'Missed', returnDescriptionDetailsMessage: 'Ask again' };

test.each([
  [details, 'Missed', 'Ask again'],
  [{ ...details, returnDiscriptionMessage: 'Nobody was there' }, '', 'Nobody was there'],
])('a failed collection is explained by whichever texts the back end sends: %o', (texts, title, text) => {
  const status = { returnStatusMessage: 'Order pickup failed', ...texts };
  const [{ note }] = readReturns({ returnDetails: [{ returnStatusAndMessage: status }] });
  expect(note).toEqual({ title, text, isHighlighted: true });
});
