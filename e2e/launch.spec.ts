/*
 * Covers how the app starts and how it is left: the first launch with its steps, a shop closed by
 * its version file, services that fail or hang, the launch video, and the back button. Most tests
 * steer a sandbox service into a state, then open, reopen or resume the app, and check whether the
 * Home tab appears. That tab stands for a finished launch, so its absence is what shows that
 * something else holds the screen.
 */
import { expect, type Frame, type Page } from '@playwright/test';
import { appOn, COUNTRY, openApp, reopen, resumeApp, steer, test } from './phone';
import { storedTexts } from './storedTexts';

const home = (app: Frame) => app.getByTestId('tab-Home');

/** A step of the first launch: its title, and the button that finishes it. */
type StepDone = [title: string | RegExp, button: string];

/**
 * The steps are listed in the order in which they must appear, and each button finishes its own
 * step. The country is given as the page spells it in the language of the journey, because it is
 * found by that text.
 */
const JOURNEYS: { name: string; address: string; country: string; lang: 'en' | 'ar'; steps: StepDone[] }[] = [
  {
    name: 'hybris in English',
    address: 'concept=zento',
    country: 'UAE',
    lang: 'en',
    steps: [['Is it in the store?', 'btnOnBoarding']],
  },
  {
    name: 'hybris in Arabic on an iPhone, a shop without departments',
    address: 'concept=korvi&os=ios',
    country: 'السعودية',
    lang: 'ar',
    steps: [
      ['كن أول من يعلم', 'btnOnBoarding'],
      ['تسوّق بكل سهولة', 'btnOnBoarding'],
      ['اعرف ما يصلك ومتى يصلك', 'btnSkip'],
      ['هل يتوفر في المتجر؟', 'btnOnBoarding'],
    ],
  },
  {
    name: 'broadleaf in English on an iPhone',
    address: 'concept=voltari&os=ios',
    country: 'Oman',
    lang: 'en',
    steps: [
      ['See what we deliver, and when', 'btnOnBoarding'],
      ['Good news travels fast', 'btnSkip'],
    ],
  },
  {
    name: 'broadleaf in Arabic, which the other root hands over to',
    address: 'concept=zento',
    country: 'الكويت',
    lang: 'ar',
    steps: [['اعرف ما يصلك ومتى يصلك', 'btnOnBoarding']],
  },
];

for (const { name, address, country, lang, steps } of JOURNEYS) {
  test(`${name}: the first launch leads through its steps to the home page, the next one opens it directly`, async ({
    page,
    context,
  }) => {
    // Permission and position are set before the page loads, so that no step of the launch has to
    // wait for a browser prompt.
    await context.grantPermissions(['geolocation']);
    await context.setGeolocation({ latitude: 29.33, longitude: 48.07 });
    await page.goto(`/?${address}`);
    const app = appOn(page);

    await app.getByRole('radio', { name: country }).click();
    await app.getByTestId('btnContinue').click();
    for (const [title, button] of steps) {
      await expect(app.getByRole('heading', { name: title })).toBeVisible();
      await app.getByTestId(button).click();
    }
    await app.getByTestId('btnShopAll').click();

    await expect(home(app)).toBeVisible();
    const tab = (await home(app).boundingBox())!;
    // In English the Home tab must start left of 195, in Arabic it must not. Comparing the two
    // truth values covers both directions in one check.
    expect(tab.x < 195, 'the layout runs in the direction of the language').toBe(lang === 'en');

    // Going back doesn't lead to the steps of the launch.
    await app.getByTestId('tab-Basket').click();
    await page.evaluate(() => window.history.back());
    await expect(home(app)).toHaveAttribute('aria-selected', 'true');

    // This reloads the page around the app, too.
    await page.reload();
    const again = appOn(page);
    // This settles as soon as either the home page or a step of the launch shows. The next check
    // then demands that it is the home page.
    await expect(
      home(again).or(again.getByTestId('btnContinue')).or(again.getByTestId('btnOnBoarding')),
    ).toBeVisible();
    await expect(home(again)).toBeVisible();
  });
}

/**
 * Sets which version file the sandbox serves. The running app is not told of it: callers resume or
 * reopen the app to make it take effect.
 */
const setVersionFile = (page: Page, versionFile: string) =>
  steer(page, 'commerce', { switches: { versionFile } });

const CLOSED: [state: string, text: RegExp][] = [
  ['maintenance', /We’re making some improvements/],
  ['force update', /This version of the app is no longer supported/],
  ['switched off', /no longer sells through this app/],
];

for (const [root, country] of Object.entries(COUNTRY)) {
  test(`${root}: a closed shop shows a message instead of its pages, until it opens again`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await expect(home(app)).toBeVisible();
    // Each state is met twice, first by a running app that is resumed and then by an app that
    // starts anew. Both must show the message.
    for (const [state, text] of CLOSED) {
      await setVersionFile(page, state);
      await resumeApp(app);
      await expect(app.getByText(text)).toBeVisible();
      await expect(home(app)).toHaveCount(0);

      await reopen(page);
      await expect(app.getByText(text)).toBeVisible();
      // The shop has to be open again before the next round, which expects a closed shop to
      // replace a visible home page.
      await setVersionFile(page, 'normal');
      await resumeApp(app);
      await expect(home(app)).toBeVisible();
      await expect(app.getByText(text)).toHaveCount(0);
    }
  });

  test(`${root}: a launch that can’t load the version file says so, and goes on once it can`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await expect(home(app)).toBeVisible();
    await setVersionFile(page, 'failing');
    await reopen(page);
    const retry = app.getByRole('button', { name: 'Retry' });
    const apology = app.getByText(/We cannot access our server at the moment/);
    // The roots differ here: hybris offers a button to retry, while broadleaf shows an apology and
    // tries again when the app is resumed.
    await expect(root === 'hybris' ? retry : apology).toBeVisible();

    await setVersionFile(page, 'normal');
    if (root === 'hybris') await retry.click();
    else await resumeApp(app);
    await expect(home(app)).toBeVisible();
  });
}

test('two presses of the back button leave the app, unless the second comes late', async ({ page }) => {
  // The clock is installed before the app opens, so that the timers of the app run on it and can
  // be moved forward.
  await page.clock.install();
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await home(app).click();
  const press = () => page.evaluate(() => window.history.back());
  const hint = app.getByText('Press back again to leave');
  // Each round presses once and lets 3000 milliseconds pass, until the hint is gone. The second
  // round's press is therefore a late one: it brings the hint back instead of leaving the app.
  // Only the two presses after the loop, with no jump in time between them, leave it.
  for (const _ of ['first', 'late']) {
    await press();
    await expect(hint).toBeVisible();
    await page.clock.fastForward(3000);
    await expect(hint).toHaveCount(0);
  }
  await expect(home(app)).toBeVisible();
  await press();
  await expect(hint).toBeVisible();
  await press();
  // An empty body is how the test recognises that the app has been left.
  await expect(app.locator('body')).toBeEmpty();
});

for (const [root, country] of Object.entries(COUNTRY)) {
  test(`${root}: analytics and personalisation services that don’t respond delay nothing`, async ({
    page,
  }) => {
    // The services are steered before the app is opened, so this request comes first. It shares
    // its cookies with the page.
    await page.request.get('/svc/visit');
    await steer(page, 'events', { failure: 'timeout' });
    await steer(page, 'performance', { failure: 'timeout' });
    await steer(page, 'monetate', { failure: 'timeout' });
    const app = await openApp(page, { country, lang: 'en' });
    await expect(app.getByTestId(/^product-/).first()).toBeVisible();
    await app.getByTestId('tab-Basket').click();
    await expect(app.getByTestId('tab-Basket')).toHaveAttribute('aria-selected', 'true');
  });
}

test('the launch video that one start downloads is shown at the next start, and can be skipped', async ({
  page,
}) => {
  const app = await openApp(page, { concept: 'razzel', country: 'kw', lang: 'en' });
  // Reopening before the download is stored would leave the next start with no video to show, so
  // the test waits for its name to turn up in the storage.
  await expect.poll(() => storedTexts(page)).toContain('splashvideo.mp4');
  await expect(home(app)).toBeVisible();
  await reopen(page);
  // The property can be read only from a video that exists, and false means that it hasn't played
  // to its end. The home page must then come from the skip button.
  await expect(app.locator('video')).toHaveJSProperty('ended', false);
  await expect(home(app)).toHaveCount(0);
  await app.getByTestId('skipVideoButton').click();
  await expect(home(app)).toBeVisible();
});

test('departments that failed to load are requested again when the connection returns', async ({
  page,
  context,
}) => {
  await page.goto('/?concept=zento');
  const app = appOn(page);
  await app.getByTestId('btnContinue').click();
  await expect(app.getByTestId('btnOnBoarding')).toBeVisible();
  // The failure is set after the onboarding step is visible and before its button is pressed, so
  // that it hits the request for the departments.
  await steer(page, 'content', { failure: 'error' });
  await app.getByTestId('btnOnBoarding').click();
  const retry = app.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();

  await context.setOffline(true);
  await retry.click();
  await expect(retry).toBeVisible();
  // The service recovers while the phone is still offline, and nothing presses Retry after that.
  // The departments can then appear only through a request that the app makes itself on
  // reconnecting.
  await steer(page, 'content', { failure: 'none' });
  await context.setOffline(false);
  await expect(app.getByText('Women')).toBeVisible();
});
