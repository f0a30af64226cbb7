/*
 * Takes ratings of deliveries and lists the stars a shopper gave to products of an order. Both
 * need the shopper's own order, which ownOrder looks up; the rating call refuses without it, while
 * the review list merely comes back empty. The ranges and reasons to choose from are served
 * without that lookup.
 */
import type { Context, Hono } from 'hono';
import { findProduct, hybrisCode } from '../../catalogue/catalogue';
import { findOrder } from '../../orders/orders';
import { rateDelivery, ratingRanges } from '../../orders/rateDelivery';
import { writtenReviews } from '../../reviews/reviews';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsShopper } from './access';
import { languageOf } from './calls';
import { refuse } from './refuse';
import { USER } from './users';

/**
 * The body as the client sends it. The type is not checked at run time, so fields may be missing.
 */
interface Rating {
  orderCode?: string;
  consignmentCode?: string;
  rating?: number;
  categoryCode?: string;
  subCategoryCode?: string;
  comment?: string;
}

/** Ratings of deliveries, and reviews of ordered products. */
export function orderRatingRoutes(app: Hono<SandboxEnv>): void {
  const ownOrder = (c: Context<SandboxEnv>, number = '') => {
    const order = findOrder(c.var.world, number);
    // An order of another shopper looks the same as none at all, so callers cannot reveal that it
    // exists.
    return order?.email === shopperOf(c)?.email ? order : undefined;
  };

  app.get(`${USER}/nps`, (c) =>
    c.json({
      infos: ratingRanges(languageOf(c)).map(({ from, to, heading, reasons }) => ({
        fromRange: from,
        toRange: to,
        heading,
        categories: reasons.map(({ code, name, parts: subcategories }) => ({ code, name, subcategories })),
      })),
    }),
  );
  app.post(`${USER}/nps`, needsShopper, async (c) => {
    const { orderCode, consignmentCode, rating, ...more } = await c.req.json<Rating>();
    const order = ownOrder(c, orderCode);
    if (!order) return refuse(c, 404, 'UnknownIdentifierError', 'There is no such order');
    // A missing rating is passed as NaN, which equals no number and so cannot be taken for a score
    // of 0.
    rateDelivery(order, consignmentCode, {
      score: rating ?? Number.NaN,
      category: more.categoryCode,
      subCategory: more.subCategoryCode,
      comment: more.comment,
    });
    return c.json({ status: 'SUCCESS' });
  });

  app.get(`${USER}/orderreviews`, needsShopper, (c) => {
    // Reviews are matched by product and order lines hold skus, hence the step through the
    // catalogue. Without an own order this is undefined, and the filter below then drops each
    // review.
    const bought = ownOrder(c, c.req.query('orderId'))?.lines.map(({ sku }) => findProduct(sku)?.id);
    return c.json(
      writtenReviews(c.var.world)
        .filter(({ owner, product }) => owner === shopperOf(c)?.email && bought?.includes(product))
        .map(({ product, stars: rating }) => ({
          product: { code: hybrisCode(findProduct(product)!, product) },
          rating,
        }))
        .reverse(),
    );
  });
}
