import { act } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing/render';
import { idOfMovement, useHistory } from './useHistory';

const refund = { requestId: '00123', transactionDate: '2026-03-01', amount: { value: 40 } };
const pages = [Array(25).fill(refund), [refund], [refund, refund], []];
const ask = async (_months: number, page: number) => ({
  walletTransactions: [{ walletTransactions: pages[page] }],
});

let list: ReturnType<typeof useHistory>;
function Screen() {
  list = useHistory(12, ask);
  return null;
}

test('pages may have any length, and equal refunds of one order are all listed', async () => {
  await renderScreen(Screen);
  await vi.waitFor(() => expect(list[0].items).not.toEqual([]));
  while (list[0].hasMore) await act(() => list[1].loadMore());
  expect(new Set(list[0].items.map(idOfMovement)).size).toBe(28);
});
