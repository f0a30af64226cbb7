import { expect, type Page } from '@playwright/test';
import { appOn, find, openApp, test, VISITS } from './phone';

interface Stop {
  testId: string;
  role: string;
  name: string;
  /** Whether a press at its centre would reach it. */
  isOnTop: boolean;
}

/** The focused element, as a screen reader announces it. */
const focusedElement = (page: Page): Promise<Stop | null> =>
  appOn(page).evaluate(() => {
    const element = document.activeElement;
    if (!element || element === document.body) return null;
    const spokenName = (part: Element): string => {
      const parts = part.getAttribute('aria-labelledby')?.split(' ') ?? [];
      const labels = parts.map((id) => document.getElementById(id)?.textContent);
      const copy = part.cloneNode(true) as Element;
      for (const hidden of copy.querySelectorAll('[aria-hidden=true]')) hidden.remove();
      const pictures = [...copy.querySelectorAll('[aria-label]')].map((each) =>
        each.getAttribute('aria-label'),
      );
      const texts = [part.getAttribute('aria-label'), part.getAttribute('placeholder'), copy.textContent];
      // Glyphs of the icon font aren't read aloud.
      return [...labels, ...texts, ...pictures]
        .join(' ')
        .replace(/[\ue000-\uf8ff\s]+/g, ' ')
        .trim();
    };
    const { left, top, width, height } = element.getBoundingClientRect();
    const hit = document.elementFromPoint(left + width / 2, top + height / 2);
    // Presses on a field are handled by its frame.
    const area = element.matches('input') ? element.parentElement! : element;
    return {
      testId: element.getAttribute('data-testid') ?? '',
      role: element.getAttribute('role') ?? element.tagName.toLowerCase(),
      name: spokenName(element),
      isOnTop: hit !== null && area.contains(hit),
    };
  });

/** Moves the focus to this element. Everything focused before it must have a name and not be covered. */
async function reach(page: Page, testId: RegExp, key = 'Tab'): Promise<Stop> {
  for (let step = 0; step < 250; step += 1) {
    await page.keyboard.press(key);
    const at = await focusedElement(page);
    if (!at) continue;
    expect(at.name).toMatch(/\S/);
    // Its sheet or page may still be moving.
    if (!at.isOnTop)
      await expect.poll(async () => (await focusedElement(page))?.isOnTop, { message: at.testId }).toBe(true);
    if (testId.test(at.testId)) return at;
  }
  throw new Error(`The keyboard never comes to ${testId}`);
}

const isAt = (page: Page, testId: string | RegExp) =>
  expect.poll(async () => (await focusedElement(page))?.testId).toMatch(testId);

for (const { root, lang, country } of VISITS) {
  test(`${root} in ${lang}: keyboard and screen reader lead from the home page to the basket`, async ({
    page,
  }) => {
    // It checks the screen after each of a hundred key presses.
    test.slow();
    const app = await openApp(page, { country, lang });
    await expect(find(app, /^product-/).first()).toBeVisible();
    const tile = await reach(page, /^product-/);
    await page.keyboard.press('Enter');

    const title = find(app, 'txtProductName');
    await expect(title).toBeVisible();
    expect(tile.name).toContain(await title.innerText());
    await expect(find(app, 'btnAddToBasketButton')).toBeEnabled();
    await reach(page, /^btnSizeVariant_/);
    await page.keyboard.press('ArrowRight');
    await page.keyboard.press('Enter');
    await expect(app.getByRole('radio', { checked: true }).last()).toBeVisible();
    await reach(page, /^btnAddToBasketButton$/);
    await page.keyboard.press('Enter');

    const sheet = app.getByRole('dialog').filter({ visible: true });
    await expect(sheet).toHaveAccessibleName(/\S/);
    // The focus stays in the sheet: after the last button comes the first.
    const { testId: first } = await reach(page, /^btn/);
    await reach(page, /^btnStartShopping$/);
    await reach(page, new RegExp(`^${first}$`));
    await reach(page, /^btnStartShopping$/);
    await page.keyboard.press('Enter');
    if (root === 'broadleaf') {
      await isAt(page, /^btnAddToBasketButton$/);
      await reach(page, /^toBackArrow$/, 'Shift+Tab');
      await page.keyboard.press('Enter');
    }
    await isAt(page, tile.testId);
    await reach(page, /^tab-/);
    while (!(await focusedElement(page))?.testId.endsWith('Basket')) await page.keyboard.press('ArrowRight');
    expect((await focusedElement(page))?.name).toMatch(/1|واحدة/);
    await page.keyboard.press('Enter');
    await expect(find(app, /^line_/)).toHaveCount(1);
    await reach(page, /^btnProceedToCheckoutButton$/);
  });
}
