import type { Context, Hono } from 'hono';
import { findProduct } from '../../catalogue/catalogue';
import type { Review } from '../../catalogue/types';
import { ratingOf, reviewsOf, writtenReviews } from '../../reviews/reviews';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsContext } from './access';
import { needsCustomer } from './customers';
import { refuse } from './refuse';

const DAY = 24 * 60 * 60 * 1000;

/** A page of entries, from the given offset. */
function page<Item>(c: Context<SandboxEnv>, items: Item[]) {
  const offset = Number(c.req.query('offset') ?? 0);
  const size = Number(c.req.query('size') ?? 10);
  return {
    content: items.slice(offset, offset + size),
    totalElements: items.length,
    last: offset + size >= items.length,
  };
}

const recordOf = (
  productId: string,
  { id, stars, title, text, author }: Pick<Review, 'id' | 'stars' | 'title' | 'text' | 'author'>,
  at: number,
) => ({
  id,
  productId,
  rating: stars,
  title,
  reviewText: text,
  nickName: author,
  createdOn: new Date(at).toISOString(),
});

export function ratingRoutes(app: Hono<SandboxEnv>): void {
  const path = '/api/ratings/products/:id';

  app.get(`${path}/ratings`, needsContext, (c) => {
    const productId = c.req.param('id');
    const product = findProduct(productId);
    if (!product) return refuse(c, 404, 'PRODUCT_NOT_FOUND');
    return c.json(
      page(
        c,
        reviewsOf(c.var.world, product).map((review) =>
          recordOf(productId, review, Date.now() - review.daysAgo * DAY),
        ),
      ),
    );
  });

  app.get(`${path}/summary`, needsContext, (c) => {
    const product = findProduct(c.req.param('id'));
    if (!product) return refuse(c, 404, 'PRODUCT_NOT_FOUND');
    const { average, count, stars } = ratingOf(c.var.world, product);
    return c.json({
      averageRating: average,
      totalRatings: count,
      ratingCounts: Object.fromEntries(stars.map((many, at) => [at + 1, many])),
    });
  });

  app.get('/api/ratings/customers/:id/ratings', needsContext, needsCustomer, (c) =>
    c.json(
      page(
        c,
        writtenReviews(c.var.world)
          .filter(({ owner }) => owner === shopperOf(c)?.email)
          .map((review) => recordOf(review.product, review, review.at)),
      ),
    ),
  );
}
