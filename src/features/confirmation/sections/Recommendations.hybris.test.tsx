import { screen } from '@testing-library/react';
import { test } from 'vitest';
import { readOrder } from '@/features/orders/services/readOrder';
import { special } from '@/testing/catalogue';
import { renderScreen } from '@/testing/render';
import { need } from '@/testing/sandbox';
import type { Confirmation } from '../Confirmation';
import { Recommendations } from './Recommendations';

test('an order of articles that an offer joins has recommendations, too', async () => {
  need('experiments', 'recommendations');
  const totalPrice = { value: 50, currencyIso: 'AED' };
  const articles = [special.standard, special.promotion].map(({ id, colours: [{ id: code }] }) => ({
    quantity: 1,
    totalPrice,
    product: { code, baseProduct: id },
  }));
  const order = readOrder({ code: '81', entries: [{ entries: articles, totalPrice }] });
  await renderScreen(() => <Recommendations {...({ order } as Confirmation)} />);
  await screen.findByTestId('rail_YOU_MAY_ALSO_LIKE');
});
