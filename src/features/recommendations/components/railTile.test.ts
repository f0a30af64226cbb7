import { expect, test } from 'vitest';
import { listedOf } from '@/features/favourites/models/Listed';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { CMSProductRail } from '@/models/CMSProductRail';
import { ObjectMapper } from '@/models/ObjectMapper';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { tileOf } from './railTile';

test('the heart on an editors’ rail keeps the product that stands there', async () => {
  const [{ id, skus }] = special.standard.colours;
  const found = await AlgoliaService.getProductRailsResult([`objectID:${id}`]);
  const [tile] = ObjectMapper.deserializeArray(CMSProductRail, found).map(tileOf);
  expect(listedOf(tile).code).toBe(isHybris ? id : skus[0].sku);
});
