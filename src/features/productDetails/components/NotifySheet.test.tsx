import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { special } from '@/testing/catalogue';
import { renderScreen } from '@/testing/render';
import { answerWith } from '@/testing/sandbox';
import { enterShop } from '@/testing/shop';
import { NotifySheet } from './NotifySheet';

test.each([
  [
    'status 400',
    { errors: [{ type: 'ValidationError', message: 'This address is on the list already' }] },
    400,
  ],
  ['status 200', { success: false, message: 'This address is on the list already' }, 200],
])('a refusal with %s tells the shopper its reason', async (_, answer, status) => {
  const { store } = await enterShop();
  const failure = vi.spyOn(AlertHelper, 'error');
  const productId = special.standard.colours[0].id;
  await renderScreen(() => <NotifySheet productId={productId} isVisible onClose={() => {}} />, { store });
  const field = screen.getByTestId('txtNotifyEmail');
  await act(async () => void fireEvent.change(field, { target: { value: 'maya@example.com' } }));
  answerWith('/outofstockNotifyEmail/', answer, status);
  await act(async () => void fireEvent.click(screen.getByTestId('btnNotifyMe')));
  await vi.waitFor(() =>
    expect(failure).toHaveBeenCalledWith({ message: 'This address is on the list already' }),
  );
});
