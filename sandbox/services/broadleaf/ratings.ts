/*
 * Serves a product's reviews page by page and a summary of its stars. Both routes run needsContext
 * before their handler, answer 404 for an unknown product, and read the reviews that belong to the
 * world of the call.
 */
import type { Hono } from 'hono';
import { findProduct } from '../../catalogue/catalogue';
import { ratingOf, reviewsOf } from '../../reviews/reviews';
import type { SandboxEnv } from '../../service';
import { needsContext } from './access';
import { refuse } from './refuse';

const DAY = 24 * 60 * 60 * 1000;

export function ratingRoutes(app: Hono<SandboxEnv>): void {
  const path = '/api/ratings/products/:id';

  app.get(`${path}/ratings`, needsContext, (c) => {
    const productId = c.req.param('id');
    const product = findProduct(productId);
    if (!product) return refuse(c, 404, 'PRODUCT_NOT_FOUND');
    // Query values are text, so they are converted before the sum below: offset 20 and size 10
    // take reviews 20 to 29, where "20" + "10" would join the digits.
    const [from, size] = [c.req.query('offset') ?? 0, c.req.query('size') ?? 10].map(Number);
    return c.json({
      content: reviewsOf(c.var.world, product)
        .slice(from, from + size)
        .map(({ id, stars, title, text, author, daysAgo }) => ({
          id,
          rating: stars,
          title,
          reviewText: text,
          nickName: author,
          createdOn: new Date(Date.now() - daysAgo * DAY).toISOString(),
        })),
    });
  });

  app.get(`${path}/summary`, needsContext, (c) => {
    const product = findProduct(c.req.param('id'));
    if (!product) return refuse(c, 404, 'PRODUCT_NOT_FOUND');
    // The place in stars is one less than the rating, so stars[0] counts the reviews with one star
    // and gets key 1.
    const { average, count, stars } = ratingOf(c.var.world, product);
    return c.json({
      averageRating: average,
      totalRatings: count,
      ratingCounts: Object.fromEntries(stars.map((many, at) => [at + 1, many])),
    });
  });
}
