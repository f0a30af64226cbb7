import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteNames } from '@/navigation/RouteNames';
import { useParams } from '@/navigation/useAppNavigation';
import { special } from '@/testing/catalogue';
import { renderScreen } from '@/testing/render';
import { enterShop } from '@/testing/shop';
import { AddToBasketModal } from './AddToBasketModal';

const list = { listId: '', listName: '', listType: '', listQuery: '' };

function Tile() {
  const { product } = useParams<{ product: SearchProduct }>();
  return product && <AddToBasketModal product={product} list={list} onClose={() => {}} />;
}

const Other = () => <Text testID="other" />;

beforeEach(async () => {
  const { store } = await enterShop();
  const facetFilters = [`objectID:${special.promotion.colours[0].id}`];
  const [product] = (await AlgoliaService.getModularResults({ facetFilters })).products;
  await renderScreen(Tile, {
    store,
    params: { product },
    others: { [RouteNames.sizeGuideScreen]: Other, [RouteNames.productSearch]: Other },
  });
});

const press = (id: string) => act(async () => void fireEvent.click(screen.getByTestId(id)));

test.each(['txtCheckSize', 'btnPromotion_THREEFORTWO'])(
  '%s opens a screen, and back leads to the choice as it was',
  async (link) => {
    await screen.findByTestId(link);
    await press('btnSizeVariant_M');
    await press(link);
    await screen.findByTestId('other');
    await act(async () => NavigationService.goBack());
    await screen.findByTestId('quickAddSheet');
    expect(screen.getByTestId('btnSizeVariant_M').getAttribute('aria-checked')).toBe('true');
  },
);
