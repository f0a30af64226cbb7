import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderScreen } from '@/testing/render';
import { AverageRating } from './AverageRating';

test.each([
  [0, 9, undefined],
  [2, 2, undefined],
  [2, 3, '2.0 (3)'],
  [2.1, 1, '2.1 (1)'],
  [4.5, 0, '4.5'],
])('an average of %s from %s reviews reads %s', async (avgProductRating, numberOfReview, words) => {
  await renderScreen(() => <AverageRating rating={{ avgProductRating, numberOfReview }} />);
  expect(screen.queryByTestId('avgRatingsText')?.textContent).toBe(words);
});
