import type { Context, Hono } from 'hono';
import { findProduct } from '../../catalogue/catalogue';
import type { SandboxEnv } from '../../service';
import { needsContext } from './access';

const DAY = 24 * 60 * 60 * 1000;

/** One page, counted from the first entry. */
function page<Item>(c: Context<SandboxEnv>, items: Item[]) {
  const offset = Number(c.req.query('offset') ?? 0);
  const size = Number(c.req.query('size') ?? 10);
  return {
    content: items.slice(offset, offset + size),
    totalElements: items.length,
    last: offset + size >= items.length,
  };
}

export function ratingRoutes(app: Hono<SandboxEnv>): void {
  const path = '/api/ratings/products/:id';

  app.get(`${path}/ratings`, needsContext, (c) => {
    const productId = c.req.param('id');
    const reviews = findProduct(productId)?.reviews ?? [];
    return c.json(
      page(
        c,
        reviews.map(({ id, stars, title, text, author, daysAgo }) => ({
          id,
          productId,
          rating: stars,
          title,
          reviewText: text,
          nickName: author,
          createdOn: new Date(Date.now() - daysAgo * DAY).toISOString(),
        })),
      ),
    );
  });

  app.get(`${path}/summary`, needsContext, (c) => {
    const rating = findProduct(c.req.param('id'))?.rating;
    return c.json({
      averageRating: rating?.average ?? 0,
      totalRatings: rating?.count ?? 0,
      ratingCounts: Object.fromEntries((rating?.stars ?? []).map((count, at) => [at + 1, count])),
    });
  });
}
