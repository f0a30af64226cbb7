import { act } from '@testing-library/react';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing/render';
import { idOfMovement, useHistory } from './useHistory';

const refund = { requestId: '00123', transactionDate: '2026-03-01', amount: { value: 40 } };
const refunds = Array(25).fill(refund);
const [newest, newer, older] = ['03', '02', '01'].map((month) => ({
  ...refund,
  transactionDate: `2026-${month}-01`,
}));
const statementOf = (movements: object[]) => ({ walletTransactions: [{ walletTransactions: movements }] });

let list: ReturnType<typeof useHistory>;

async function expectMovements(count: number): Promise<void> {
  await vi.waitFor(() => expect(list[0].items).not.toEqual([]));
  for (let page = 1; page < 9; page += 1) await act(() => list[1].loadMore());
  expect(list[0].hasMore).toBe(false);
  expect(list[0].items).toHaveLength(count);
  expect(new Set(list[0].items.map(idOfMovement)).size).toBe(count);
}

test.each([
  [
    'pages may have any length, and equal refunds of one order are all listed',
    [refunds, [refund], [refund, refund], []],
    28,
  ],
  ['a service that ignores the page number has its page listed once', [refunds], 25],
  ['a service that repeats its last page has it listed once', [refunds, [refund]], 26],
  [
    'equal refunds at the end of a page and on the next one are both listed',
    [[newer, older], [older], []],
    3,
  ],
  [
    'a page that is repeated below a new movement is listed once',
    [
      [newer, older],
      [newest, newer, older],
    ],
    2,
  ],
  [
    'a page that is repeated without its last movement, because of a new one, is listed once',
    [
      [newer, older],
      [newest, newer],
    ],
    2,
  ],
])('%s', async (_, pages, count) => {
  const fetchPage = async (_months: number, page: number) => statementOf(pages[page] ?? pages.at(-1)!);
  await renderScreen(() => {
    list = useHistory(12, fetchPage);
    return null;
  });
  await expectMovements(count);
});

test('a late response for another period does not lengthen the list of this one', async () => {
  let sendYear = (_: ReturnType<typeof statementOf>): void => {};
  const year = new Promise<ReturnType<typeof statementOf>>((resolve) => {
    sendYear = resolve;
  });
  let setMonths = (_: number): void => {};
  await renderScreen(() => {
    const [months, set] = useState(12);
    setMonths = set;
    list = useHistory(months, async () => (months === 12 ? year : statementOf(refunds)));
    return null;
  });
  await act(async () => setMonths(3));
  await vi.waitFor(() => expect(list[0].items).toHaveLength(25));
  await act(async () => sendYear(statementOf([refund])));
  await expectMovements(25);
});

test('a new movement does not renew the ids of the others', async () => {
  let movements = [newer, older];
  await renderScreen(() => {
    list = useHistory(12, async () => statementOf(movements));
    return null;
  });
  await vi.waitFor(() => expect(list[0].items).toHaveLength(2));
  const ids = list[0].items.map(idOfMovement);
  movements = [newest, newer, older];
  await act(() => list[1].refresh());
  expect(list[0].items.map(idOfMovement)).toEqual([...ids, expect.any(String)]);
});
