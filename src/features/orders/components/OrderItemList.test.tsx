import { act, fireEvent, screen, within } from '@testing-library/react';
import { useState } from 'react';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { CartLine } from '@/features/cart/models/CartLine';
import { readModel } from '@/models/model';
import { renderScreen } from '@/testing/render';
import { OrderItemList } from './OrderItemList';
import { OrderItemRow } from './OrderItemRow';

const offer = { promotionApplied: true, productPromoMsg: 'Any 3 for 90' };
const article = (entryNumber: number, concept: string, more: object = {}) =>
  readModel(CartLine, {
    entryNumber,
    product: { code: `P${entryNumber}`, concept: { code: concept, name: concept } },
    totalPrice: { value: 30 },
    ...more,
  });

test('a shortened list shows an offer in full with its total, and opens together with the other lists', async () => {
  const joined = [article(0, 'ZENTO', offer), article(1, 'DOVRIN', offer), article(2, 'ZENTO', offer)];
  const others = [3, 4].map((entryNumber) => article(entryNumber, 'ZENTO'));
  await renderScreen(() => {
    const [areAllShown, setAllShown] = useState(false);
    return ['first', 'second'].map((id) => (
      <View key={id} testID={id}>
        <OrderItemList
          entries={[...joined, ...others]}
          areAllShown={areAllShown}
          onToggle={() => setAllShown(!areAllShown)}
        />
      </View>
    ));
  });
  const shownIn = (id: string) => within(screen.getByTestId(id)).getAllByTestId(/^orderItem_/).length;
  expect(screen.getAllByTestId('txtOfferTotal').map(({ textContent }) => textContent)).toEqual([
    expect.stringContaining('90'),
    expect.stringContaining('90'),
  ]);
  expect([shownIn('first'), shownIn('second')]).toEqual([4, 4]);
  await act(async () => void fireEvent.click(screen.getAllByTestId('btnViewAll')[0]));
  expect([shownIn('first'), shownIn('second')]).toEqual([5, 5]);
});

test('an article that can’t be returned is marked once it can’t be cancelled any more', async () => {
  const fields = { product: { code: 'P', isProductNonReturnable: true } };
  const entries = ['CE', ''].map((status, at) => article(at, '', { ...fields, cartItemID: 'P', status }));
  await renderScreen(() => <OrderItemList entries={entries} />);
  const marks = screen.getAllByTestId('orderItem_P').map(({ textContent }) => /returned/.test(textContent));
  expect(marks).toEqual([false, true]);
});

test('an article is free unless it was cancelled, which may set its price to 0', async () => {
  const entries = ['', 'C'].map((status, at) => article(at, '', { status, totalPrice: { value: 0 } }));
  await renderScreen(() => <OrderItemList entries={entries} />);
  const areFree = screen.getAllByTestId(/^orderItem_/).map(({ textContent }) => /Free/.test(textContent));
  expect(areFree).toEqual([true, false]);
});

test('a pre-ordered article shows its day until it is delivered or cancelled, or the day has passed', async () => {
  const day = (days: number) => new Date(Date.now() + days * 24 * 3_600_000).toISOString().slice(0, 10);
  const cases: [status: string, days: number][] = [
    ['CE', 20],
    ['', 20],
    ['CE', -2],
    ['RE', 20],
    ['C', 20],
  ];
  const entries = cases.map(([status, days], at) =>
    article(at, '', { status, attributes: { isPreOrder: 'true', preOrderAvailableDate: day(days) } }),
  );
  await renderScreen(() => entries.map((entry) => <OrderItemRow key={entry.entryNumber} entry={entry} />));
  const rows = screen.getAllByTestId(/^orderItem_/);
  expect(rows.map((row) => within(row).queryByTestId('txtPreOrder') !== null)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});
