import { ConfigHelper } from '@/config/ConfigHelper';
import { tellKit } from '@/platform/OutsideKit';
import { isHybris } from '@/root';
import { idOf, isLine, type Line, type Product, priceOf } from './items';
import { type FactsOf, kitTracker } from './kitTracker';

const KIT = 'Branch';

const content = (product: Product | Line) => ({
  canonicalIdentifier: idOf(product),
  locallyIndex: true,
  publiclyIndex: true,
  title: product.name,
  contentImageUrl: product.image,
  contentMetadata: {
    price: priceOf(product),
    currency: product.currency,
    quantity: isLine(product) ? product.quantity : 1,
    sku: idOf(product),
  },
});

const log = (name: string, items: object[], properties: object): void =>
  tellKit(KIT, 'logEvent', name, items, properties);
const country = () => ({ country: ConfigHelper.getCountryCode() });

const trackProduct =
  (name: string) =>
  ({ product }: FactsOf<'AddToCart'>): void => {
    if (!product) return;
    log(name, [content(product)], {
      currency: product.currency,
      revenue: priceOf(product),
      customData: country(),
    });
  };

/** Reports what follows from links into the app, because advertisers are paid for it. */
export const branch = kitTracker(
  {
    // Not a sign-in: the shopper's number may only be known later.
    TrackUserID: ({ value }) => value && tellKit(KIT, 'setIdentity', value),
    SignOut: () => tellKit(KIT, 'logout'),
    AddToWishlist: trackProduct('ADD_TO_WISHLIST'),
    AddToCart: trackProduct('ADD_TO_CART'),
    ProductView: trackProduct('VIEW_ITEM'),
    ProductSearch: ({ searchString, isSuccess = false }) =>
      log('SEARCH', [], {
        searchQuery: searchString,
        customData: { success: String(isSuccess), ...country() },
      }),
    InitiateCheckout({ cart, hasPaymentInfo }) {
      if (!cart) return;
      log('INITIATE_PURCHASE', isHybris ? [] : cart.lines.map(content), {
        currency: cart.currency,
        revenue: cart.total,
        customData: { Payment_Info_Available: hasPaymentInfo ? '1' : '0', ...country() },
      });
    },
    Purchase({ order }) {
      if (!order) return;
      log('PURCHASE', order.lines.map(content), {
        currency: order.currency,
        revenue: order.total,
        transactionID: order.number,
        customData: country(),
      });
    },
    CategoryClick: ({ category }) =>
      category &&
      log('Category_Click', [], {
        customData: { category_name: category.title, category_type: category.nodeType },
      }),
    SubCategoryClick: ({ category }) =>
      category &&
      log('Sub_Category_Click', [], {
        customData: { subcategory_name: category.title, subcategory_type: category.nodeType },
      }),
  },
  { isOn: () => ConfigHelper.isBranchEnabled() },
);
