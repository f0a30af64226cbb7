import type { Frame } from '@playwright/test';

declare global {
  interface Window {
    pressedAt?: number;
    toldAfter?: number;
  }
}

const find = (app: Frame, testId: string | RegExp) => app.getByTestId(testId).filter({ visible: true });
const tiles = (app: Frame) => find(app, /^product_/);

/** Milliseconds from the press on a tile to the frame that shows name, price and picture on the product's page. */
async function pressToPage(app: Frame, place: number): Promise<number> {
  await app.evaluate(() => {
    window.pressedAt = undefined;
    window.toldAfter = undefined;
    const press = ({ timeStamp }: Event) => (window.pressedAt = timeStamp);
    document.addEventListener('click', press, { once: true, capture: true });
    const isShown = (testId: string) =>
      [...document.querySelectorAll(`[data-testid="${testId}"]`)].some(
        (element) => element.checkVisibility() && element.textContent,
      );
    const hasPicture = () =>
      [...document.querySelectorAll<HTMLImageElement>('[data-testid="productGallery"] img')].some(
        ({ complete, naturalWidth }) => complete && naturalWidth > 0,
      );
    const look = () => {
      const isTold = isShown('txtProductPrice') && isShown('txtProductName') && hasPicture();
      if (window.pressedAt && isTold) window.toldAfter = performance.now() - window.pressedAt;
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  await tiles(app).nth(place).locator('img').first().click();
  await app.waitForFunction(() => window.toldAfter !== undefined);
  const time = await app.evaluate(() => window.toldAfter!);
  await find(app, 'toBackArrow').last().click();
  await tiles(app).first().waitFor();
  return time;
}

/** The median for several products of a search. */
export async function pressToProduct(app: Frame): Promise<number> {
  const field = app.locator('[data-testid="tiSearchInput"]:not([readonly])').filter({ visible: true });
  await find(app, 'tiSearchInput').first().click({ force: true });
  await field.fill('shirt');
  await field.press('Enter');
  await tiles(app).first().waitFor();
  await app.waitForTimeout(2000);
  const times: number[] = [];
  for (let place = 0; place < 5; place += 1) times.push(await pressToPage(app, place));
  return times.sort((one, other) => one - other)[2];
}
