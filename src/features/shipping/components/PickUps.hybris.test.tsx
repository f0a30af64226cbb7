import { cleanup, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Cart } from '@/features/cart/models/Cart.hybris';
import { readModel } from '@/models/model';
import { renderScreen, startStore } from '@/testing/render';
import { PickUps } from './PickUps';

const near = { isFulfillFromStore: true, estimatedDelivery: 'Ready today' };

test.each([
  ['from several places', [near, {}], ['Collection 1 of 2Ready today', 'Collection 2 of 2Ready on Sunday']],
  ['from one place', [near, near], []],
  ['from one place and by email', [near, { product: { itemType: 'egiftcard' } }], []],
])('goods %s are listed as pick-ups only if they are ready at different times', async (_, lines, texts) => {
  const { entries } = readModel(Cart, { entries: lines });
  await renderScreen(() => <PickUps entries={entries} readyText="Ready on Sunday" />, {
    store: startStore(),
  });
  const pickUps = screen.queryByTestId('pickUps');
  expect([...(pickUps?.children ?? [])].map(({ textContent }) => textContent)).toEqual(texts);
  cleanup();
});
