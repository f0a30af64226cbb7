/*
 * Goes through the bank's card application, which runs in a frame inside the app, as a signed-in
 * member. It compares the outcome of taking a photo on the bank's page with that on another page
 * opened from it, then applies again and reads the member's state from the sandbox.
 */
import { expect } from '@playwright/test';
import { find, openApp, openTab, sandboxState, signIn, test } from './phone';

test.use({ permissions: ['camera', 'notifications'] });

test('the bank’s card application can use the camera, a page of another site that it opens cannot', async ({
  page,
}) => {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await openTab(app, 'MyAccount');
  await find(app, 'btnSignIn').click();
  await signIn(app, 'silver@shopper.example');
  await find(app, 'btnKnowMore').click();
  await find(app, 'btnApplyNow').first().click();

  // A frame locator is resolved anew at each use, so bank also fits the application when it is
  // opened a second time.
  const bank = app.frameLocator('[data-testid=cardApplication]');
  const result = bank.locator('#result');
  await bank.getByText('Continue').click();
  await bank.getByText('Take the photo').click();
  await expect(result).not.toBeEmpty();
  const firstPhoto = await result.innerText();
  await bank.getByText('Quick ID instead').click();
  // The other page has opened: it has no photo yet.
  await expect(result).toBeEmpty();
  await bank.getByText('Take the photo').click();
  await expect(result).not.toBeEmpty();
  expect(await result.innerText()).not.toBe(firstPhoto);

  await app.getByTestId('toBackArrow').last().click();
  await find(app, 'btnApplyNow').first().click();
  await bank.getByText('Continue').click();
  // Pressed twice in a row, as an impatient shopper would. The application must still end up under
  // review.
  await bank.getByText('Send my application').dblclick();
  const application = async () => {
    const { members } = (await sandboxState(page)) as unknown as { members: Record<string, string>[] };
    return members.find(({ id }) => id === 'silver@shopper.example')?.['bank card'];
  };
  await expect.poll(application).toBe('UNDER_REVIEW');
});
