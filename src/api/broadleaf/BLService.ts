import { StorageService } from '@/storage/StorageService';
import { Logger } from '@/utils/Logger';
import { callRepository } from './BLRepositories';
import { orderBodies } from './orderBodies';
import { passedOn } from './passedOn';
import { TokenAccessorService } from './TokenAccessorService';

type Fields = Record<string, unknown>;

interface Review {
  productId?: string;
}

interface Product {
  id: string;
}

const placeOrder = (...values: unknown[]) => callRepository('checkout', 'placeOrderOnSavedCard', values);

/** A guest finds the cart of the last run again. */
async function restoreGuestCart(): Promise<void> {
  try {
    TokenAccessorService.guestCartToken ??= (await StorageService.getBLCartGuestUserToken()) ?? undefined;
  } catch (error) {
    Logger.warn('The guest cart token could not be read', error);
  }
}

const operations = {
  ...passedOn,

  placeOrderForNonCrdc: (order: Fields, payment?: unknown) =>
    placeOrder(orderBodies.withoutCard(order), payment),
  placeOrderOnSavedCards: (card: Fields) => placeOrder(orderBodies.savedCard(card)),
  placeOrderWithNewAddCard: (tokenisation: Fields) => placeOrder(orderBodies.newCard(tokenisation)),

  /** The first product of the answer. */
  async getProductBySku(code: string): Promise<unknown> {
    const products = await callRepository('browse', 'getProductBySku', [code]);
    return Array.isArray(products) ? products[0] : products;
  },

  /** The shopper's reviews with their products. */
  async getCustomerReviews(customerId: string): Promise<Review[]> {
    const reviews = (await callRepository('customer', 'getCustomerReviews', [customerId])) as
      | Review[]
      | undefined;
    const productIds = [...new Set(reviews?.map(({ productId }) => productId).filter(Boolean))];
    if (!reviews || productIds.length === 0) return [];
    return operations.setProductDataInReviews(
      (await operations.getProductList({ productIds })) as Product[],
      reviews,
    );
  },
  setProductDataInReviews: (products: Product[], reviews: Review[]): Review[] =>
    reviews.map((review) =>
      Object.assign(review, { productData: products.find(({ id }) => id === review.productId) }),
    ),
};

let isStarted = false;

/** The Broadleaf root's way to its back end: one object with every operation. */
export const BLService = {
  getInstance(): typeof operations {
    if (!isStarted) {
      isStarted = true;
      restoreGuestCart();
    }
    return operations;
  },
  get instance(): typeof operations {
    return BLService.getInstance();
  },
};
