import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Button } from '@/components/button/Button';
import { quickAddSheet } from '@/features/cart/quickAdd/quickAddSheet';
import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';
import { useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { renderScreen } from '@/testing/render';
import { enterShop, holdBack } from '@/testing/shop';

quickAddSheet.provide(() => import('./AddToBasketModal'));

const list = { listId: '', listName: '', listType: '', listQuery: '' };

function Tiles() {
  const { products = [] } = useParams<{ products: SearchProduct[] }>();
  const { add, sheet } = useQuickAdd(list, { isOffered: true });
  return (
    <>
      {products.map((product) => (
        <Button key={product.id} title={product.name} onPress={() => add?.(product)} />
      ))}
      {sheet}
    </>
  );
}

test('what needs no choice arrives also when another product is pressed meanwhile, whose sheet stays open', async () => {
  const { standard, coloursAndSizes } = special;
  const { store, basket } = await enterShop();
  const facetFilters = [standard, coloursAndSizes].map(({ colours }) => `objectID:${colours[0].id}`);
  const { products } = await AlgoliaService.getModularResults({ facetFilters });
  await renderScreen(Tiles, { store, params: { products } });
  const [{ id, skus }] = standard.colours;
  const letThrough = holdBack(async (request) => {
    const text = request.url + (await request.text());
    return [id, skus[0].sku].some((code) => text.includes(code));
  });
  const press = (name: string) => act(async () => void fireEvent.click(screen.getByText(name)));
  await press(standard.name.en);
  await press(coloursAndSizes.name.en);
  const sheet = isHybris ? 'quickAddSheet' : 'pieceSheet';
  await screen.findByTestId(sheet);
  letThrough();
  await vi.waitFor(async () => expect((await basket()).join()).toContain(standard.name.en));
  expect(screen.queryByTestId(sheet)).not.toBeNull();
});
