import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderScreen } from '@/testing/render';
import { AverageRating } from './AverageRating';

test.each([
  [0, 9, ''],
  [2, 2, ''],
  [2, 3, 'Rated 2.0 out of 5 (3)'],
  [2.1, 1, 'Rated 2.1 out of 5 (1)'],
  [4.5, 0, 'Rated 4.5 out of 5 '],
])('an average of %s from %s reviews reads "%s"', async (avgProductRating, numberOfReview, words) => {
  await renderScreen(() => <AverageRating rating={{ avgProductRating, numberOfReview }} />);
  const stars = screen.queryByRole('img')?.getAttribute('aria-label');
  const count = screen.queryByTestId('avgRatingsText')?.textContent ?? '';
  expect(stars ? `${stars} ${count}` : '').toBe(words);
});
