import { expect, test, vi } from 'vitest';
import { SearchProduct } from '@/models/SearchProduct';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { openRecommendedProduct } from './railTile';

test('a product page opened from a basket rail names that rail as its origin', () => {
  startStore();
  const open = vi.spyOn(NavigationService, 'push').mockReturnValue();
  openRecommendedProduct(new SearchProduct({ id: '1', name: 'Vase' }), 2, '', 'You May Like');
  const [listId, listType] = isHybris ? ['2', 'cart_reco'] : ['basket-you may like', 'productlisting'];
  const pageInfoGa4 = expect.objectContaining({ listId, listType });
  expect(open).toHaveBeenCalledWith('productDetails', expect.objectContaining({ pageInfoGa4 }));
});
