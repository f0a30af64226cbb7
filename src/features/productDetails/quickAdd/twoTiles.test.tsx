import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { quickAddSheet } from '@/features/cart/quickAdd/quickAddSheet';
import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';
import { useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { renderScreen } from '@/testing/render';
import { enterShop, pause } from '@/testing/shop';

quickAddSheet.provide(() => import('./AddToBasketModal'));

const list = { listId: '', listName: '', listType: '', listQuery: '' };

function Tiles() {
  const { products = [] } = useParams<{ products: SearchProduct[] }>();
  const { add, sheet } = useQuickAdd(list, { isOffered: true });
  return (
    <>
      {products.map((product, at) => (
        <Text key={product.id} testID={`add${at}`} onPress={() => add?.(product)} />
      ))}
      {sheet}
    </>
  );
}

test('of two tiles pressed at once the first is added, and the second still asks for its size', async () => {
  const { store, basket } = await enterShop();
  const found = await Promise.all(
    [special.standard, special.coloursAndSizes].map(({ colours: [{ id }] }) =>
      AlgoliaService.getModularResults({ facetFilters: [`objectID:${id}`] }),
    ),
  );
  await renderScreen(Tiles, { store, params: { products: found.flatMap(({ products }) => products) } });
  for (const tile of ['add0', 'add1']) await act(async () => void fireEvent.click(screen.getByTestId(tile)));
  await vi.waitFor(async () => expect(await basket()).toEqual(['1 Ribbed Clay Vase']));
  await pause(150);
  expect(screen.queryByTestId(isHybris ? 'quickAddSheet' : 'pieceSheet')).not.toBeNull();
});
