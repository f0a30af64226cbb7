import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { PurchaseReviewSheet } from '@/components/product/PurchaseReviewSheet';
import { AuthService } from '@/features/session/services/AuthService';
import { hybrisCode, special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { bodiesTo } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { saveReviews } from './saveReviews';

const { email, password } = shoppers.layla;
const codes = [special.standard, special.oneSize].map((product) => hybrisCode(product, product.id));

test('of several reviews, only the failed ones are sent again', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const bodies = bodiesTo('/productreviews');
  const onClose = vi.fn();
  const products = codes.map((code) => ({ code, name: code, picture: '' }));
  await renderScreen(
    () => <PurchaseReviewSheet products={products} isVisible onClose={onClose} onSubmit={saveReviews} />,
    { store: phone.store },
  );
  for (const star of await screen.findAllByRole('radio', { name: /4/ })) fireEvent.click(star);
  sandbox.shared.faults.push({ path: '/productreviews', times: 1, delay: 0, failure: 'error' });
  const send = screen.getByTestId('btnSendReviews');
  fireEvent.click(send);
  expect(await screen.findByRole('alert')).toBeTruthy();
  fireEvent.click(send);
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(bodies).toEqual(
    [...codes, codes[0]].map((productCode) => ({ productCode, rating: 4, comment: '' })),
  );
});
