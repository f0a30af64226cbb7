import { ConfigHelper } from '@/config/ConfigHelper';
import { strandsCalls, strandsUser } from '@/features/experiments/strands/strandsCalls';
import { type Product, placedOrder, priceOf } from './items';
import { kitTracker } from './kitTracker';

const about =
  (name: string) =>
  ({ product }: { product?: Product }): unknown =>
    product && strandsCalls.trackEvent(name, [['item', product.baseCode]]);

/** India's recommendation engine learns from what its shoppers look at and buy. */
export const strands = kitTracker(
  {
    async SignIn({ profile: { customerId } = {} }) {
      const before = await strandsUser.read();
      if (!customerId || customerId === before) return;
      strandsUser.set(customerId);
      await strandsCalls.trackEvent('userlogged.sbs', [['olduser', before]]);
    },
    SignOut: () => strandsUser.set(''),
    ProductView: about('visited.sbs'),
    AddToCart: about('updateshoppingcart.sbs'),
    ProductRecommendationClick: ({ product, componentId }) =>
      product &&
      strandsCalls.trackEvent('clickedrecommendation.sbs', [
        ['item', product.baseCode],
        ['tpl', componentId ?? ''],
      ]),
    Purchase({ order, cart }) {
      const placed = placedOrder({ order, cart });
      return (
        placed &&
        strandsCalls.trackEvent('purchased.sbs', [
          ['orderid', placed.number],
          ...placed.lines.map(
            (line) => ['item', [line.code, priceOf(line), line.quantity].join('::')] as const,
          ),
        ])
      );
    },
  },
  { isOn: () => ConfigHelper.getStrandsConfig().isEnabled },
);
