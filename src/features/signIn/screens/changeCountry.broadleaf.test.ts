/*
 * Changes the country with two products in a guest's basket, one of them set aside beforehand, and
 * expects no pieces afterwards. The restart is mocked, so the second `phone.begin()` stands for
 * the next launch. `bringBack()` runs before the last read, so a line kept aside would count as
 * well.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { setAside } from '@/features/cart/services/setAside';
import { AppProcess } from '@/platform/AppProcess';
import { special } from '@/testing/catalogue';
import { phone, putInBasket } from '@/testing/phone';
import { changeCountry } from './changeCountry';

test('nothing of a guest’s basket follows into another country', async () => {
  const restart = vi.spyOn(AppProcess, 'restart').mockImplementation(() => {});
  await phone.begin();
  for (const product of [special.standard, special.thousands]) await putInBasket(phone.skuOf(product));
  await setAside.take([phone.lineOf(special.standard)]);
  changeCountry('bh', () => {});
  fireEvent.click(await screen.findByText('Continue'));
  await waitFor(() => expect(restart).toHaveBeenCalled());

  await phone.begin();
  await setAside.bringBack();
  await phone.read();
  expect(phone.pieces()).toEqual([]);
});
