import { ConfigHelper } from '@/config/ConfigHelper';
import { strandsUser, tellStrands } from '../strands/strandsHost';
import { type Product, priceOf } from './items';
import { kitTracker } from './kitTracker';

const idOf = ({ baseKey, baseCode, code }: Product): string => baseKey || baseCode || code;
const itemOf = (product: Product) => ['item', idOf(product)] as const;

const reportProduct =
  (name: string) =>
  ({ product }: { product?: Product }): unknown =>
    product && tellStrands(name, [itemOf(product)]);

/** Reports viewed and bought products to India's recommendation engine, which learns from them. */
export const strands = kitTracker(
  {
    async SignIn({ profile: { customerId } = {} }) {
      const previousUserId = await strandsUser.idBeforeSignIn();
      if (!customerId || customerId === previousUserId) return;
      strandsUser.set(customerId);
      await tellStrands('userlogged.sbs', [['olduser', previousUserId]]);
    },
    SignOut: () => strandsUser.set(''),
    ProductView: reportProduct('visited.sbs'),
    AddToCart: reportProduct('updateshoppingcart.sbs'),
    ProductRecommendationClick: ({ product, template }) =>
      product && template && tellStrands('clickedrecommendation.sbs', [itemOf(product), ['tpl', template]]),
    Purchase({ order }) {
      return (
        order &&
        tellStrands('purchased.sbs', [
          ['orderid', order.number],
          ...order.lines.map(
            (line) => ['item', [idOf(line), priceOf(line), line.quantity].join('::')] as const,
          ),
        ])
      );
    },
  },
  { isOn: () => ConfigHelper.getStrandsConfig().isEnabled },
);
