import type { Context, Hono } from 'hono';
import type { SandboxEnv } from '../../service';
import { needsContext } from './access';
import { reviewsOf } from './reviews';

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
  const product = '/api/ratings/products/:id';

  app.get(`${product}/ratings`, needsContext, (c) => c.json(page(c, reviewsOf(c.req.param('id')))));

  app.get(`${product}/summary`, needsContext, (c) => {
    const ratings = reviewsOf(c.req.param('id')).map(({ rating }) => rating);
    const sum = ratings.reduce((total, rating) => total + rating, 0);
    return c.json({
      averageRating: ratings.length ? Math.round((sum / ratings.length) * 10) / 10 : 0,
      totalRatings: ratings.length,
      ratingCounts: Object.fromEntries(
        [1, 2, 3, 4, 5].map((stars) => [stars, ratings.filter((rating) => rating === stars).length]),
      ),
    });
  });
}
