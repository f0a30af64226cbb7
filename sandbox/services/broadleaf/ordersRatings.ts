/*
 * Takes ratings of deliveries and reviews of products, and lists the reasons and reviews that a
 * client shows. A rating belongs to an order and is handed to rateDelivery once the order proves
 * to be the shopper's. Reviews belong to a product and are kept under the shopper's e-mail
 * address, by which they are found again.
 */
import type { Hono } from 'hono';
import { findProduct } from '../../catalogue/catalogue';
import { findOrder } from '../../orders/orders';
import { rateDelivery, ratingRanges } from '../../orders/rateDelivery';
import { Refusal } from '../../Refusal';
import { writeReview, writtenReviews } from '../../reviews/reviews';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { languageOf, needsContext } from './access';
import { CUSTOMER, needsCustomer } from './customers';
import { refuse } from './refuse';

interface Rating {
  orderId?: string;
  fulfillmentId?: string;
  score?: number;
  categoryId?: string;
  subCategoryId?: string;
  comment?: string;
}
interface Reviews {
  orderId?: string;
  reviews?: { productId: string; rating: number; comment?: string }[];
}

const RATINGS = '/api/order-operations/ratings';

/** Ratings of deliveries, and reviews of ordered products. */
export function orderRatingRoutes(app: Hono<SandboxEnv>): void {
  /** Reasons for a rating, one record each, with the scores that it belongs to. */
  app.get(RATINGS, needsContext, (c) => {
    // The nested ranges are flattened to one record for each pair of range and reason. The start
    // of the range goes into the code, so a reason "late" listed for the ranges from 1 and from 4
    // gives "late_1" and "late_4", both with the id "late".
    const ranges = ratingRanges(languageOf(c));
    return c.json({
      infos: ranges.flatMap(({ from, to, heading, reasons }) =>
        reasons.map(({ code, name, parts }) => ({
          id: code,
          code: `${code}_${from}`,
          enable: 'true',
          name,
          subCategories: parts.map(({ code: id, name: part }) => ({ id, code: id, name: part })),
          categoryInfo: { fromRange: String(from), toRange: String(to), heading },
        })),
      ),
    });
  });
  app.post(RATINGS, needsContext, async (c) => {
    const { orderId, fulfillmentId, score, ...more } = await c.req.json<Rating>();
    const shopper = shopperOf(c);
    if (!shopper) return refuse(c, 401, 'UNAUTHORIZED', 'Sign in first');
    const order = findOrder(c.var.world, orderId);
    // A missing order has no e-mail address to match, so it gets the same answer as somebody
    // else's.
    if (order?.email !== shopper.email) return refuse(c, 404, 'ORDER_NOT_FOUND');
    // A missing score is passed on as NaN, which fails every comparison with a number, instead of
    // as a 0 that could pass for a real score.
    rateDelivery(order, fulfillmentId, {
      score: score ?? Number.NaN,
      category: more.categoryId,
      subCategory: more.subCategoryId,
      comment: more.comment,
    });
    return c.json({ status: 'SUCCESS' });
  });

  // The list is reversed after filter and map have made a new array, so the stored reviews keep
  // their order.
  app.get(`${CUSTOMER}/reviews`, needsCustomer, (c) =>
    c.json({
      content: writtenReviews(c.var.world)
        .filter(({ owner }) => owner === shopperOf(c)?.email)
        .map(({ product: productId, stars: rating }) => ({ productId, rating }))
        .reverse(),
    }),
  );
  app.post(`${CUSTOMER}/reviews`, needsCustomer, async (c) => {
    const { reviews = [] } = await c.req.json<Reviews>();
    // Relies on needsCustomer to stop callers who aren't signed in.
    const { email: owner, firstName: author } = shopperOf(c)!;
    if (reviews.length === 0) throw new Refusal('review incomplete');
    // All products are looked up before the first review is written. If the third of three is
    // unknown, the first two aren't kept either.
    const checkedReviews = reviews.map(({ productId, rating: stars, comment: text = '' }) => {
      const product = findProduct(productId);
      if (!product) throw new Refusal('unknown product', productId);
      return { product: product.id, owner, author, language: 'en' as const, title: '', text, stars };
    });
    for (const review of checkedReviews) writeReview(c.var.world, review);
    return c.json({ status: 'SUCCESS' });
  });
}
