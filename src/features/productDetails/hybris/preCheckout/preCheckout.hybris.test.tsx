/*
 * Walks from a product page to the page of its whole look and checks the rows, offers and
 * recommendations there. Each test enters a shop, opens a product with PreCheckoutScreen
 * registered as an extra screen, and presses btnWholeLook once that button has appeared. Switches
 * and settings are changed before the product is opened, so that they already hold when the page
 * loads.
 */
import { expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { RecommendationTypes } from '@/features/experiments/vocabulary';
import { allQuiet } from '@/testing/allQuiet';
import { hybrisCode, special } from '@/testing/catalogue';
import { need, reword, sandbox } from '@/testing/sandbox';
import { enterShop } from '@/testing/shop';
import { PreCheckoutScreen } from './PreCheckoutScreen';

test('a piece that is added on the page of the whole look is marked as added', async () => {
  const shop = await enterShop();
  const page = await shop.open(special.completeTheLook, {
    preCheckout: PreCheckoutScreen,
  });
  await page.findByTestId('btnWholeLook');
  await page.press('btnWholeLook');
  await page.findByTestId('txtbgPreCheckout');
  const [{ id }] = special.secondSponsored.colours;
  const piece = `btnAddPiece_${hybrisCode(special.secondSponsored, id)}`;
  // The same test id can occur more than once, so the last match is read. It is a function because
  // the text has to be read afresh after the piece is added.
  const words = () => page.getAllByTestId(piece).at(-1)!.textContent;
  // This piece still needs a size, so its button leads to the sheet instead of adding at once.
  expect(words()).toBe('Choose');
  await page.press(piece);
  await page.findByTestId('quickAddSheet');
  await page.press('btnSizeVariant_39');
  await page.press('btnAddToBasketButton');
  await vi.waitFor(() => expect(words()).toBe('Added'));
  expect(await shop.basket()).toEqual([`1 ${special.secondSponsored.name.en} Fuchsia 39`]);
});

test('on the page of the whole look, each piece shows its badges and offers', async () => {
  const offer = { code: 'three', title: 'Buy two, get one free' };
  reword('"potentialPromotions":[]', `"potentialPromotions":${JSON.stringify([offer])}`);
  const shop = await enterShop();
  const page = await shop.open(special.completeTheLook, { preCheckout: PreCheckoutScreen });
  await page.findByTestId('btnWholeLook');
  await page.press('btnWholeLook');
  const rows = (await page.findAllByTestId(/^piece_/)).map(({ textContent }) => textContent);
  // The pattern also fixes the order within the row: the badge comes before the title of the
  // offer.
  expect(rows.find((row) => row.includes(special.coloursOnly.name.en))).toMatch(/New.*Buy two, get one free/);
});

test('the page of the whole look shows what is still missing for an offer', async () => {
  const shop = await enterShop();
  // The promotion is loaded only if this experiment answers with a variant; otherwise the hook
  // returns nothing and the card is not drawn.
  sandbox.shared.settingsOf('monetate').switches.PROMOTION_EXPOSURE_PREBASKET = 'visible';
  const page = await shop.open(special.crossSellingDots, {
    preCheckout: PreCheckoutScreen,
  });
  await page.findByTestId('btnWholeLook');
  await page.press('btnWholeLook');
  // The invitation is compared and not the title, because the hook prefers the first message about
  // what is missing.
  const [{ invitation }] = special.crossSellingDots.offers;
  expect((await page.findByTestId('possiblePromotion')).textContent).toContain(invitation!.en);
});

test('a piece is marked as added also in the design where pieces are only added one by one', async () => {
  const shop = await enterShop();
  configuration.change({ isCtcV3: true });
  sandbox.shared.settingsOf('monetate').switches.ctcV3 = 'visible';
  const page = await shop.open(special.completeTheLook, { preCheckout: PreCheckoutScreen });
  const [{ skus }] = special.oneSize.colours;
  const piece = `btnAddPiece_${hybrisCode(special.oneSize, skus[0].sku)}`;
  await page.findByTestId('btnWholeLook');
  // That design has no boxes to choose several pieces.
  await vi.waitFor(() => expect(page.queryAllByTestId(/^chkPiece_/)).toEqual([]));
  await page.press('btnWholeLook');
  await page.findByTestId('txtbgPreCheckout');
  // A piece in one size has nothing to choose, so this press adds it without a sheet in between.
  await page.press(piece);
  await vi.waitFor(() => expect(page.getAllByTestId(piece).at(-1)!.textContent).toBe('Added'));
});

test('the whole look keeps its recommendations when those of another product are loaded', async () => {
  need('experiments');
  const shop = await enterShop();
  const page = await shop.open(special.completeTheLook, { preCheckout: PreCheckoutScreen });
  await page.findByTestId('btnWholeLook');
  await page.press('btnWholeLook');
  const { store } = shop;
  const nowInStore = () => RailSelector.getYouMayAlsoLikeForPrebasket(store.getState());
  await vi.waitFor(() => expect(nowInStore()).toBeTruthy());
  // The text is captured after loading has settled; otherwise a late answer for this page itself
  // could look like a change caused by the other product.
  await allQuiet();
  const railText = () =>
    page.getAllByTestId(`rail_${RecommendationTypes.YOU_MAY_ALSO_LIKE}`).at(-1)!.textContent;
  const [initialText, before] = [railText(), nowInStore()];
  const [{ id }] = special.oneSize.colours;
  store.dispatch(
    RailActions.getYouMayAlsoLikeProductsForPrebasket({
      code: hybrisCode(special.oneSize, id),
      baseProductPK: special.oneSize.id,
    }),
  );
  // The store may hold nothing while the new rail loads. Falling back to the earlier value makes
  // that count as unchanged, so the wait ends only when another rail has really arrived.
  await vi.waitFor(() => expect(nowInStore() ?? before).not.toBe(before));
  await allQuiet();
  // The store now holds the rail of the other product, yet the page must still draw the one it
  // had.
  expect(railText()).toBe(initialText);
});
