/*
 * Lets the price part of a product fail through a shared switch, then checks that the page
 * recovers.
 */
import { expect, test } from 'vitest';
import { special } from '@/testing/catalogue';
import { sandbox } from '@/testing/sandbox';
import { enterShop } from '@/testing/shop';

test('a product whose price did not load says so, and can be loaded again', async () => {
  const shop = await enterShop();
  const { switches } = sandbox.shared.settingsOf('commerce');
  switches.dynamicPartFails = 'on';
  const page = await shop.open(special.standard);
  await page.findByText('We couldn’t load the price. Please try again.');
  expect(page.getByTestId('ttlAddToBasketButton').textContent).toBe('Retry');
  switches.dynamicPartFails = 'off';
  // The same button now reads “Retry”, so this press loads again. The switch must be off by then;
  // only the later press adds.
  await page.pressAdd();
  await page.findByText('Add to basket');
  await page.isReady();
  await page.pressAdd();
  await page.findByTestId('addedSheet');
  expect(await shop.basket()).toEqual(['1 Ribbed Clay Vase']);
});
