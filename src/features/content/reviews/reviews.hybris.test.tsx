import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { CommerceClient } from '@/api/CommerceClient';
import { PurchaseReviewSheet } from '@/components/product/PurchaseReviewSheet';
import { renderScreen } from '@/testing/render';
import { saveReviews } from './saveReviews';

const products = ['shirt', 'shoes'].map((code) => ({ code, name: code, picture: '' }));

test('of several reviews, only those that have not arrived are sent again', async () => {
  const save = vi.spyOn(CommerceClient, 'post').mockResolvedValue({});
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
  expect(save.mock.calls.map(([, review]) => review)).toEqual(
    ['shirt', 'shoes', 'shirt'].map((productCode) => ({ productCode, rating: 4, comment: '' })),
  );
});
