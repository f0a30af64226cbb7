/*
 * Renders the review parts as a shopper meets them and presses their buttons by test id. The first
 * two tests cover the list and what it shows for incomplete data, the last one sends a review
 * through the form and looks for it in the sandbox's rows. `runAs` is called before each test, and
 * the screen is cleaned up after it.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ProductReview } from '@/models/ProductDetail';
import { special } from '@/testing/catalogue';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { AddNewReviewScreen } from '../../screens/AddNewReviewScreen';
import { ProductReviewsSection } from './ProductReviewsSection';
import { Review } from './Review';

/**
 * Number 2 alone has an empty text, so the first six reviews have five pairs of vote buttons.
 */
const reviewNumber = (number: number): ProductReview => ({
  id: `r${number}`,
  headline: `Review ${number}`,
  rating: 4,
  principalName: 'Maya',
  displayDate: '2026-01-01',
  comment: number === 2 ? '' : 'Good',
});

/**
 * Picks the first match unless told otherwise, since each visible review repeats the same ids. The
 * async `act` lets the updates that follow the click settle before the test goes on.
 */
const press = (id: string, at = 0) => act(async () => fireEvent.click(screen.getAllByTestId(id)[at]));
const countReviews = () => screen.getAllByTestId('productReviewTitle').length;

beforeEach(() => runAs());
afterEach(cleanup);

it('shows five more reviews at each press, then all, then the first one alone', async () => {
  const reviews = Array.from({ length: 12 }, (_, at) => reviewNumber(at + 1));
  const onVote = vi.fn();
  await renderScreen(() => (
    <ProductReviewsSection
      facts={{ average: 4, stars: [0, 0, 0, 12, 0], ratings: 12 }}
      reviews={reviews}
      onWriteAReviewPress={() => {}}
      onVote={onVote}
    />
  ));
  const counts = [countReviews()];
  // Steps of five from one: 1, 6, 11, then 12 because 16 is more than there are, and back to 1.
  for (let presses = 0; presses < 4; presses++) {
    await press('btnToggleReviews');
    counts.push(countReviews());
    // A review without a text has no vote buttons.
    if (presses === 0) expect(screen.getAllByTestId('btnReviewLike')).toHaveLength(5);
  }
  expect(counts).toEqual([1, 6, 11, 12, 1]);
  // The last press left the first review alone, so the first dislike button found is that of `r1`.
  await press('btnReviewDislike');
  expect(onVote).toHaveBeenCalledWith('r1', false);
});

it('says nothing of what the shop left out of its answer', async () => {
  const page = await renderScreen(() => (
    <ProductReviewsSection
      facts={{ average: 4, stars: [0, 0, 0, 0, 0], ratings: 12 }}
      reviews={[]}
      onWriteAReviewPress={() => {}}
    />
  ));
  // `\D*` allows no digit between the average and the number of ratings, so a row of zeros for the
  // stars would fail here.
  expect(page.getByTestId('ratingsSummary').textContent).toMatch(/^4\.0\D*12\sratings$/);
  // A total without a useful count must lead to the plain question, not to a sentence with a gap.
  await renderScreen(() => <Review review={{ ...reviewNumber(1), reviewTotalCount: 3 }} onVote={() => {}} />);
  expect(screen.getByText('Did this help you?')).toBeTruthy();
});

it('sends a review once it has stars and a headline', async () => {
  const [{ id }] = special.noReviews.colours;
  const storedReviews = () => sandbox.shared.rows('reviews');
  // Counted beforehand, so the test doesn't depend on how many reviews the sandbox begins with.
  const before = storedReviews().length;
  await renderScreen(AddNewReviewScreen, {
    params: { productToReview: { code: id, name: 'Tray', picture: '' } },
  });
  const type = (field: string, value: string) =>
    act(async () => fireEvent.change(screen.getByTestId(`txtReview_${field}`), { target: { value } }));
  await type('headline', 'Lovely');
  await type('alias', 'Maya');
  // Sent without stars first: the message must appear, and the same form must still work once they
  // are chosen.
  await press('btnIsSubmitButton');
  expect(screen.getByText('Please choose how many stars')).toBeTruthy();
  await press('star_4');
  await press('btnIsSubmitButton');
  // The row may be stored after the press has settled, so the test waits for it.
  await vi.waitFor(() => expect(storedReviews()).toHaveLength(before + 1));
  expect(storedReviews()[0]).toMatchObject({ stars: 4, title: 'Lovely', state: 'waiting' });
});
