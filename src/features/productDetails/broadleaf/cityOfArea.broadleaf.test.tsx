import { act, fireEvent } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { areaChoice } from '@/features/address/area/areaChoice';
import { findArea } from '@/features/address/services/regionPlaces';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { enterShop } from '@/testing/shop';

const chooseArea = async (code: string) => areaChoice.choose((await findArea(code))!);

test('the city of a large item follows the chosen area until the shopper chooses a city on its page', async () => {
  const shop = await enterShop('dovrin');
  await chooseArea('DXB03');
  const page = await shop.open(special.largeItem);
  const city = () => page.getAllByRole('combobox').at(-1)!;
  const isShown = (name: string) => vi.waitFor(() => expect(city().textContent).toContain(name));
  await page.isReady();
  await isShown('Dubai');
  await act(() => chooseArea('AUH01'));
  await isShown('Abu Dhabi');

  await act(async () => void fireEvent.click(city()));
  await page.findByTestId('lbl+DXB');
  await page.press('lbl+DXB');
  await isShown('Dubai');
  await act(() => chooseArea('SHJ01'));
  await allQuiet();
  await isShown('Dubai');
});
