/*
 * A panel table of written reviews, last added first, in which approving one publishes it to
 * product pages and ratings.
 */
import { findProduct } from '../catalogue/catalogue';
import type { List } from '../panel/List';
import { writtenReviews } from './reviews';

export const reviewList: List = {
  key: 'reviews',
  title: 'Reviews',
  rows: (world) =>
    writtenReviews(world)
      .map(({ id, at, product, stars, title, state }) => ({
        id,
        at,
        product: findProduct(product)?.name.en,
        stars,
        title,
        state,
        buttons: state === 'waiting' ? ['approve'] : [],
      }))
      .reverse(),
  buttons: {
    // The stored object itself is changed; an id that is not found throws.
    approve(world, id) {
      writtenReviews(world).find((review) => review.id === id)!.state = 'shown';
    },
  },
};
