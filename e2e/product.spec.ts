/*
 * Drives the product page of the hybris root in a running app and checks what the shopper sees
 * there. The tests open the app, go straight to a product by its code, and then press and fill
 * elements by test id. Where an action must reach a back end, the sandbox state is read
 * afterwards. Sandbox settings belong to a visitor, so they come after a visit, made by `need` or
 * by `openApp`.
 */
import { expect, type Frame } from '@playwright/test';
import { hybrisCode, special } from '../sandbox/catalogue/catalogue';
import { COUNTRY, find, need, openApp, openRoute, sandboxState, steer, test } from './phone';

type Product = (typeof special)[keyof typeof special];

/**
 * Works for hybris countries only, because the route gets a code built from the product and its
 * first colour. A visible tab shows that the app can take a route, and the enabled basket button
 * that the product has loaded.
 */
async function openProduct(app: Frame, product: Product): Promise<void> {
  const [{ id }] = product.colours;
  await expect(app.locator('[role=tab]').first()).toBeVisible();
  await openRoute(app, 'homeStack', { screen: 'productDetails', params: { code: hybrisCode(product, id) } });
  await expect(find(app, 'btnAddToBasketButton')).toBeEnabled();
}

for (const lang of ['en', 'ar'] as const) {
  test(`hybris in ${lang}: a shopper reads reviews, votes for one, and writes one`, async ({ page }) => {
    const app = await openApp(page, { country: COUNTRY.hybris, lang });
    await openProduct(app, special.twelveReviews);
    await find(app, 'IRating').click();
    await expect(find(app, 'productReviewTitle')).toHaveCount(1);
    await expect(find(app, 'txtReviewsHeading')).toBeInViewport();
    // One review shows at first. The presses lead from 1 to 6, 11 and 12, the last step being cut
    // short by the end of the list, and then back to 1. The vote below needs that, as a click
    // fails when its locator matches several buttons.
    for (const count of [6, 11, 12, 1]) {
      await find(app, 'btnToggleReviews').click();
      await expect(find(app, 'productReviewTitle')).toHaveCount(count);
    }
    await find(app, 'btnReviewLike').click();
    await expect(find(app, 'btnReviewLike')).toHaveAttribute('aria-pressed', 'true');
    await expect(find(app, 'btnReviewDislike')).toBeDisabled();

    await find(app, 'btnReviewLinkButton').click();
    await find(app, 'star_5').click();
    await find(app, 'txtReview_headline').fill('Lovely');
    await find(app, 'txtReview_alias').fill('Maya');
    await find(app, 'btnIsSubmitButton').click();
    await expect(find(app, 'txtReviewsHeading')).toBeVisible();
    // `SandboxState` doesn't declare this list, hence the cast. Lists come newest first, so the
    // first entry is the review just sent.
    const { reviews } = (await sandboxState(page)) as unknown as { reviews: object[] };
    expect(reviews[0]).toMatchObject({ stars: 5, title: 'Lovely', state: 'waiting' });
  });
}

test('hybris: the product page shows points and instalments, and links to the seller', async ({ page }) => {
  await need(page, 'earnings', 'banks');
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en', concept: 'dovrin' });
  await openProduct(app, special.dropShip);
  await find(app, 'btnEarnings').click();
  const sheet = find(app, 'earningsSheet');
  await sheet.getByTestId('tierPill_2').click();
  await expect(sheet.getByTestId('txtTierPoints')).toContainText('Gold');
  // The sheet has to close before the page below it is used again.
  await page.keyboard.press('Escape');
  await find(app, 'txtInstallmentInfo').click();
  await expect(find(app, 'emiDetail')).toContainText('12 months');
  await find(app, 'toBackArrow').last().click();
  await find(app, 'btnVendor').click();
  await expect(find(app, /^product_/).first()).toBeVisible();
});

test('hybris: for a product that has just sold out, the shopper can ask for a message when it is back', async ({
  page,
}) => {
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en' });
  // Comes after `openApp`, whose visit the setting belongs to, and before the product is opened,
  // so that its stock is asked for under the new setting.
  await steer(page, 'stock', { switches: { elsewhere: 'everything' } });
  const [{ id }] = special.liveStock.colours;
  await expect(app.locator('[role=tab]').first()).toBeVisible();
  const code = hybrisCode(special.liveStock, id);
  await openRoute(app, 'homeStack', { screen: 'productDetails', params: { code } });
  await expect(find(app, 'btnAddToBasketButton')).toContainText('Notify me');
  await find(app, 'btnAddToBasketButton').click();
  await find(app, 'txtNotifyEmail').fill('maya@example.com');
  await find(app, 'btnNotifyMe').click();
  // The click returns before the back end has the request, so the state is read again until the
  // message is there.
  await expect
    .poll(async () => (await sandboxState(page)).messages.some(({ to }) => to === 'maya@example.com'))
    .toBe(true);
});
