import { fireEvent } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { shapeOf } from '@/components/product/tileSize';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { BloomreachSearchService } from '@/features/search/services/bloomreach/BloomreachSearchService';
import { I18nService } from '@/i18n/I18nService';
import { Share } from '@/platform/Share';
import { special } from '@/testing/catalogue';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { QuickViewModal } from './QuickViewModal';

beforeEach(async () => {
  runAs();
  await I18nService.init();
});

test.each([
  ['Algolia', AlgoliaService.getSearchResults, 'color.en'],
  ['Bloomreach', BloomreachSearchService.getBLRSearchResults, 'colors'],
])('the shared link of a product found by %s leads to the colour on its tile', async (_, find, key) => {
  const { name, colours } = special.fiveColours;
  const black = colours[1];
  const { products } = await find({ query: name.en, facets: [{ key, value: black.family.en }] });
  const share = vi.spyOn(Share, 'open').mockResolvedValue('shared');
  const { findByTestId } = await renderScreen(() => (
    <QuickViewModal
      product={products.find((product) => product.name === name.en)}
      shape={shapeOf('SQUARE')}
      onClose={() => undefined}
      onViewDetails={() => undefined}
    />
  ));
  fireEvent.click(await findByTestId('btnShare'));
  expect(share.mock.lastCall?.[0].url).toMatch(new RegExp(`/p/${black.id}$`));
});
