import { fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { CustomerCareRepository } from '@/features/account/services/CustomerCareRepository';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { hybrisCode, special } from '@/testing/catalogue';
import { orderWithVase } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith, need, sandbox } from '@/testing/sandbox';
import { cast, shoppers } from '@/testing/shoppers';
import { ReviewService } from './ReviewService';
import { useReviewSheet } from './useReviewSheet';

const { email, password } = isHybris ? shoppers.layla : cast.kw.layla;
/** As orders name the product. */
const code = isHybris ? hybrisCode(special.standard, special.standard.id) : special.standard.id;

const loadReviews = async () =>
  (await CustomerCareRepository.getReviews()).filter(({ product }) =>
    [product?.id, product?.code].includes(code),
  );

function Page() {
  const { open, sheet } = useReviewSheet();
  return (
    <>
      <Text onPress={() => open('1', [{ code, name: 'Vase', picture: '' }])}>Rate</Text>
      {sheet}
    </>
  );
}

beforeEach(async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
});

test.each([
  { failure: 'lost', delay: 0, presses: 1 },
  { failure: 'error', delay: 0, presses: 2 },
  // The gateway times out, but the back end still saves the review, after the app has looked for it.
  { failure: 'proxy', delay: 2500, presses: 2 },
] as const)('a review is saved once, whatever happens to the answer: $failure', async (fault) => {
  const successAlert = vi.spyOn(AlertHelper, 'success').mockClear();
  await renderScreen(Page, { store: phone.store });
  const open = () => fireEvent.click(screen.getByText('Rate'));
  open();
  fireEvent.click(await screen.findByRole('radio', { name: /4/ }));
  sandbox.shared.faults.push({ path: isHybris ? '/productreviews' : '/customers/', times: 1, ...fault });
  const send = () => fireEvent.click(screen.getByTestId('btnSendReviews'));
  send();
  if (fault.presses === 2) {
    await screen.findByRole('alert');
    await allQuiet(fault.delay);
    // A sheet that was closed meanwhile opens again with what was written.
    open();
    await allQuiet();
    send();
  }
  await waitFor(() => expect(successAlert).toHaveBeenCalledTimes(1));
  await allQuiet();
  // The first answer may be from before.
  await loadReviews();
  expect(await loadReviews()).toHaveLength(1);
});

test('a changed rating replaces the old one', async () => {
  need('orderReviews');
  const order = orderWithVase(email);
  for (const rating of [2, 5]) {
    await ReviewService.save(order, [{ code, rating, comment: '' }]);
    expect((await ReviewService.getReviews(order)).find((review) => review.code === code)?.rating).toBe(
      rating,
    );
  }
});

test.runIf(isHybris)('earlier ratings of goods from a store are shown, too', async () => {
  answerWith('/orderreviews', [{ productData: { code }, rating: 4 }]);
  expect(await ReviewService.getReviews('1')).toEqual([{ code, rating: 4 }]);
});
