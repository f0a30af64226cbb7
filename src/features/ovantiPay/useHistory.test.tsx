import { act } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing/render';
import { idOfMovement, useHistory } from './useHistory';

const refund = { requestId: '00123', transactionDate: '2026-03-01', amount: { value: 40 } };
const refunds = Array(25).fill(refund);

let list: ReturnType<typeof useHistory>;

test.each([
  [
    'pages may have any length, and equal refunds of one order are all listed',
    [refunds, [refund], [refund, refund], []],
    28,
  ],
  ['a service that ignores the page number has its page listed once', [refunds, refunds, refunds], 25],
])('%s', async (_, pages, count) => {
  const ask = async (_months: number, page: number) => ({
    walletTransactions: [{ walletTransactions: pages[page] }],
  });
  await renderScreen(() => {
    list = useHistory(12, ask);
    return null;
  });
  await vi.waitFor(() => expect(list[0].items).not.toEqual([]));
  while (list[0].hasMore) await act(() => list[1].loadMore());
  expect(new Set(list[0].items.map(idOfMovement)).size).toBe(count);
});
