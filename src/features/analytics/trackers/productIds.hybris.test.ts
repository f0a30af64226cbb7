import { expect, test } from 'vitest';
import { getCartLinesFromEntries } from '@/features/experiments/services/cartLines';
import { fetchProduct } from '@/features/product/hybris/fetchProduct';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { copyWith } from '@/models/model';
import { special } from '@/testing/catalogue';
import { waitForKitEvents } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { AnalyticsServiceHelper } from '../services/AnalyticsServiceHelper';

test('a product has one id for each service, from the listing to the order', async () => {
  await phone.begin();
  const { name, colours } = special.standard;
  const { products } = await AlgoliaService.getSearchResults({ query: name.en });
  const page = await fetchProduct(colours[0].id, { hasGroupedBenefits: false, onPreview: () => {} });
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  const order = copyWith(phone.basket(), { code: '81000001' });
  AnalyticsServiceHelper.trackProductClicked({ product: products.find((hit) => hit.name === name.en) });
  AnalyticsServiceHelper.trackProductView({ product: page });
  AnalyticsServiceHelper.trackPurchase({ order });

  const idsIn = async (kit: 'GoogleAnalytics' | 'TagManager', event: RegExp, id: string) => {
    const reports = (await waitForKitEvents(kit)).map((facts) => JSON.stringify(facts));
    const texts = reports.filter((report) => event.test(report));
    return texts.map((report) => new RegExp(`"(?:items|products)":\\[{"${id}":"(.+?)"`).exec(report)?.[1]);
  };
  const id = colours[0].id;
  expect(await idsIn('GoogleAnalytics', /select_item|view_item|purchase/, 'item_id')).toEqual([id, id, id]);
  expect(await idsIn('TagManager', /productClick|"Product"|transaction/, 'id')).toEqual([id, id, id]);
  expect(getCartLinesFromEntries(order.entries as never)).toMatchObject([{ pid: page.baseProductPK }]);
});
