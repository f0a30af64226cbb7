import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { PurchaseReviewSheet } from '@/components/product/PurchaseReviewSheet';
import { renderScreen } from '@/testing/render';
import { ShopFrontRepository } from '../hybris/ShopFrontRepository';
import { saveReviews } from './saveReviews';

const products = ['shirt', 'shoes'].map((code) => ({ code, name: code, picture: '' }));

test('of several reviews, only those that have not arrived are sent again', async () => {
  const save = vi.spyOn(ShopFrontRepository, 'saveProductReview').mockResolvedValue({});
  const closed = vi.fn();
  await renderScreen(() => (
    <PurchaseReviewSheet products={products} isVisible onClose={closed} onSubmit={saveReviews} />
  ));
  for (const star of await screen.findAllByRole('radio', { name: /4/ })) fireEvent.click(star);
  save.mockRejectedValueOnce(new Error('lost'));
  const send = screen.getByTestId('btnSendReviews');
  fireEvent.click(send);
  expect(await screen.findByRole('alert')).toBeTruthy();
  fireEvent.click(send);
  await waitFor(() => expect(closed).toHaveBeenCalled());
  expect(save.mock.calls.map(([{ productCode }]) => productCode)).toEqual(['shirt', 'shoes', 'shirt']);
});
