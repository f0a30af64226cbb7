import { expect, type Frame } from '@playwright/test';
import { hybrisCode, special } from '../sandbox/catalogue/catalogue';
import { COUNTRY, openApp, openRoute, sandboxState, seen, steer, test } from './phone';

type Product = (typeof special)[keyof typeof special];

async function openProduct(app: Frame, product: Product): Promise<void> {
  const [{ id }] = product.colours;
  await expect(app.locator('[role=tab]').first()).toBeVisible();
  await openRoute(app, 'homeStack', { screen: 'productDetails', params: { code: hybrisCode(product, id) } });
  await expect(seen(app, 'btnAddToBasketButton')).toBeEnabled();
}

for (const lang of ['en', 'ar'] as const) {
  test(`hybris in ${lang}: a shopper reads reviews, votes for one, and writes one`, async ({ page }) => {
    const app = await openApp(page, { country: COUNTRY.hybris, lang });
    await openProduct(app, special.twelveReviews);
    await seen(app, 'IRating').click();
    await expect(seen(app, 'productReviewTitle')).toHaveCount(1);
    await expect(seen(app, 'txtReviewsHeading')).toBeInViewport();
    for (const count of [6, 11, 12, 1]) {
      await seen(app, 'btnToggleReviews').click();
      await expect(seen(app, 'productReviewTitle')).toHaveCount(count);
    }
    await seen(app, 'btnReviewLike').click();
    await expect(seen(app, 'btnReviewLike')).toHaveAttribute('aria-pressed', 'true');
    await expect(seen(app, 'btnReviewDislike')).toBeDisabled();

    await seen(app, 'btnReviewLinkButton').click();
    await seen(app, 'star_5').click();
    await seen(app, 'txtReview_headline').fill('Lovely');
    await seen(app, 'txtReview_alias').fill('Maya');
    await seen(app, 'btnIsSubmitButton').click();
    await expect(seen(app, 'txtReviewsHeading')).toBeVisible();
    const { reviews } = (await sandboxState(page)) as unknown as { reviews: object[] };
    expect(reviews[0]).toMatchObject({ stars: 5, title: 'Lovely', state: 'waiting' });
  });
}

test('hybris: the product page shows points and instalments, and links to the seller', async ({ page }) => {
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en', concept: 'dovrin' });
  await openProduct(app, special.dropShip);
  await seen(app, 'btnEarnings').click();
  const sheet = seen(app, 'earningsSheet');
  await sheet.getByTestId('tierPill_2').click();
  await expect(sheet.getByTestId('txtTierPoints')).toContainText('Gold');
  await page.keyboard.press('Escape');
  await seen(app, 'btnInstalments').click();
  await expect(seen(app, 'emiDetail')).toContainText('12 months');
  await seen(app, 'toBackArrow').last().click();
  await seen(app, 'btnVendor').click();
  await expect(seen(app, /^product_/).first()).toBeVisible();
});

test('hybris: for a product that has just sold out, the shopper can ask for a message when it is back', async ({
  page,
}) => {
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en' });
  await steer(page, 'stock', { switches: { elsewhere: 'everything' } });
  const [{ id }] = special.liveStock.colours;
  await expect(app.locator('[role=tab]').first()).toBeVisible();
  const code = hybrisCode(special.liveStock, id);
  await openRoute(app, 'homeStack', { screen: 'productDetails', params: { code } });
  await expect(seen(app, 'btnAddToBasketButton')).toContainText('Notify me');
  await seen(app, 'btnAddToBasketButton').click();
  await seen(app, 'txtNotifyEmail').fill('maya@example.com');
  await seen(app, 'btnNotifyMe').click();
  await expect
    .poll(async () => (await sandboxState(page)).messages.some(({ to }) => to === 'maya@example.com'))
    .toBe(true);
});
