/*
 * Renders the cart rails, presses the first quick-add button and the first product, and compares
 * what the two callbacks receive.
 */
import { fireEvent } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { special } from '@/testing/catalogue';
import { renderScreen } from '@/testing/render';
import { VueRecomendation } from './VueRecomendation';

test('a product leaves its rail with the answer that has recommended it, for the basket or for its page', async () => {
  const add = vi.fn();
  const open = vi.fn();
  const productIds = [special.standard.colours[0].id];
  const view = await renderScreen(() => (
    <VueRecomendation page="cart" productIds={productIds} onAddPress={add} onProductPress={open} />
  ));
  fireEvent.click((await view.findAllByTestId(/^quickAdd_/))[0]);
  fireEvent.click(view.getAllByTestId(/^product_/)[0]);
  // The record of the add serves as reference: the press must report the same product and the same
  // answer id.
  const [product, record] = add.mock.calls[0];
  expect(record).toMatchObject({
    event_name: 'addToCart',
    page_type: 'cart',
    source_prodid: product.id,
    position_of_reco: 1,
    correlationId: expect.stringMatching(/./),
  });
  // Index 0 here and `position_of_reco` 1 above mean the same first place.
  expect(open).toHaveBeenCalledWith(expect.objectContaining({ id: product.id }), 0, record.correlationId);
});
