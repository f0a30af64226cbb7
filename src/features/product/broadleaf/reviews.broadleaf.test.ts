/*
 * Compares the ratings service's answers with the reviews and average in the test catalogue.
 */
import { expect, test } from 'vitest';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { need } from '@/testing/sandbox';
import { BrowseRepository } from './BrowseRepository';

test('reviews and their summary come from the ratings service', async () => {
  need('reviews');
  startStore();
  // Takes a product with at least three reviews; without one, reading its id would fail the test.
  const product = Object.values(special).find(({ reviews }) => reviews.length > 2)!;
  const [first] = await BrowseRepository.getProductReviews(product.id);
  // The service must return the reviews in the catalogue's order.
  expect(first).toMatchObject({ reviewText: product.reviews[0].text });
  const { averageRating } = await BrowseRepository.getProductReviewSummary(product.id);
  expect(averageRating).toBe(product.rating.average);
});
