import { ConfigHelper } from '@/config/ConfigHelper';
import { strandsUser } from '@/features/analytics/strands/strandsHost';
import type { EngineProduct } from '../models/EngineProduct';
import { MonetateResponse } from '../models/MonetateResponse';
import { ProductRecommendations } from '../models/ProductRecommendations';
import { getCartLinesFromEntries } from '../services/cartLines';
import type { Engine } from '../services/Engine';
import { MonetateService } from '../services/MonetateService';
import { requestStrandsRail } from './requestStrandsRail';

const RAIL_SIZE = '20';
const BASKET_RAIL_SIZE = '12';

const config = () => ConfigHelper.getStrandsConfig();
type Titles = ReturnType<typeof config>['titles'];

async function requestRail(
  title: keyof Titles,
  template: string,
  items: readonly string[] = [],
  amount = RAIL_SIZE,
) {
  const result = await requestStrandsRail(template, [
    ['amount', amount],
    ...items.map((item) => ['item', item] as const),
  ]);
  return Object.assign(result, { title: config().titles[title] });
}

const templateOf = (page: string, { pdp, preBasket }: { pdp: string; preBasket: string }): string =>
  page === 'PDP' ? pdp : page === 'PRE_BASKET' ? preBasket : '';

const itemsOf = (product?: EngineProduct | null): string[] =>
  product?.baseProductPK ? [product.baseProductPK] : [];

/**
 * Requests that only the other engine can answer resolve with nothing, so the app looks as it does without
 * experiments.
 */
const emptyAnswers = Object.fromEntries(
  Object.keys(MonetateService).map((name) => [name, async () => new MonetateResponse()]),
) as unknown as Engine;

/** The engine of India's shops. It recommends, and runs no experiments. */
export const StrandsService: Engine = {
  ...emptyAnswers,
  getUserId: strandsUser.read,

  getCustomersViewedProducts: (page, product) =>
    requestRail(
      'customersAlsoViewed',
      templateOf(page, config().templates.customersViewed),
      itemsOf(product),
    ),
  getYouMayAlsoLikeProducts: (page, product) =>
    requestRail('youMayAlsoLike', templateOf(page, config().templates.youMayAlsoLike), itemsOf(product)),
  async getYouMayAlsoLikeProductsForBasketScreen(entries) {
    const lines = getCartLinesFromEntries(entries);
    if (lines.length === 0) return new ProductRecommendations();
    const { basket } = config().templates.youMayAlsoLike;
    return requestRail(
      'youMayAlsoLike',
      basket,
      lines.map(({ pid }) => pid),
      BASKET_RAIL_SIZE,
    );
  },
  getYouMayAlsoLikeProductsForThankYouScreen() {
    const { thankYou, thankYouAnonymous } = config().templates.youMayAlsoLike;
    return requestRail('youMayAlsoLike', strandsUser.isMember() ? thankYou : thankYouAnonymous);
  },
};
