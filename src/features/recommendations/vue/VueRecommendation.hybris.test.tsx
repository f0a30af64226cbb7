/*
 * Covers two promises of the component: its callbacks carry the id of the answer behind a product,
 * and old rails survive a change of basket but not of product. The second is tested by holding
 * back the next answer and looking at the screen in between.
 */
import { act, fireEvent } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { special } from '@/testing/catalogue';
import { renderScreen } from '@/testing/render';
import { need } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import { VueRecommendation } from './VueRecommendation';

beforeEach(() => need('recommendations'));

test('adding or opening a recommended product passes on the id of the answer that recommended it', async () => {
  const add = vi.fn();
  const open = vi.fn();
  const productIds = [special.standard.colours[0].id];
  const view = await renderScreen(() => (
    <VueRecommendation page="cart" productIds={productIds} onAddPress={add} onProductPress={open} />
  ));
  fireEvent.click((await view.findAllByTestId(/^quickAdd_/))[0]);
  fireEvent.click(view.getAllByTestId(/^product_/)[0]);
  const [product, record] = add.mock.calls[0];
  // The position counts from 1, while the index handed to `onProductPress` below is 0 for the same
  // product. The id may be any text that is not empty.
  expect(record).toMatchObject({
    event_name: 'addToCart',
    page_type: 'cart',
    source_prodid: product.id,
    position_of_reco: 1,
    correlationId: expect.stringMatching(/./),
  });
  expect(open).toHaveBeenCalledWith(expect.objectContaining({ id: product.id }), 0, record.correlationId);
});

type Question = Partial<ComponentProps<typeof VueRecommendation>>;

/**
 * Swaps the props of one mounted component; rendering it afresh would lose the rails in either
 * case.
 */
function Changing({ first, next }: { first: Question; next: Question }) {
  const [question, setQuestion] = useState(first);
  return (
    <>
      <Text testID="change" onPress={() => setQuestion(next)} />
      <VueRecommendation page="pdp" onProductPress={() => {}} {...question} />
    </>
  );
}

const basket = { page: 'cart', productIds: ['1'] } as const;

// A new `cartValue` asks again about the same subject, so the rails stay. Going from product '1'
// to '2' changes the subject, and its rails go at once.
test.each<[string, first: Question, next: Question, areKept: boolean]>([
  ['a changed basket keeps its rails', { ...basket, cartValue: 1 }, { ...basket, cartValue: 2 }, true],
  ['another product has none', { productId: '1' }, { productId: '2' }, false],
])('until the next answer comes, %s', async (_, first, next, areKept) => {
  const view = await renderScreen(() => <Changing first={first} next={next} />);
  await view.findAllByTestId(/^vueRail_/);
  // Set up after the first rails are shown, so that only the second answer is held.
  const answer = holdBack(({ url }) => url.includes('/recommendations'));
  await act(async () => void fireEvent.click(view.getByTestId('change')));
  expect(view.queryAllByTestId(/^vueRail_/).length > 0).toBe(areKept);
  answer();
  await view.findAllByTestId(/^vueRail_/);
});
