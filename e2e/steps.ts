/*
 * Steps of a purchase that tests can combine: first start, basket, sign-up, delivery address,
 * payment, parcels and wallet. They work on the app's frame and take the page as well where they
 * need the keyboard or the sandbox. A step starts from the screen that the app is at, so the
 * caller is responsible for the order. HOME ties them together: the mobile number typed into a
 * form is also the one whose message codeFor looks up.
 */
import { type BrowserContext, expect, type Frame, type Page } from '@playwright/test';
import type { Product } from '../sandbox/catalogue/types';
import { fillCard, payButton } from './checkout';
import {
  appOn,
  find,
  findProduct,
  GO_ON,
  PASSWORD,
  press,
  type Root,
  sandboxState,
  submit,
  type VISITS,
} from './phone';

/**
 * One entry of VISITS, derived from the array so that both stay in step.
 */
export type Visit = (typeof VISITS)[number];

/** Values that differ between the countries. Each shopper's position is outside the area chosen first. */
export const HOME = {
  hybris: {
    country: { en: 'UAE', ar: 'الإمارات' },
    region: { en: 'Dubai', ar: 'دبي' },
    area: { en: 'Dubai Marina', ar: 'مرسى دبي' },
    position: { latitude: 25.2697, longitude: 55.3094 },
    pinned: { en: 'Deira', ar: 'ديرة' },
    mobile: '501112233',
    dialling: '+971',
  },
  broadleaf: {
    country: { en: 'Kuwait', ar: 'الكويت' },
    region: { en: 'Al Asimah', ar: 'العاصمة' },
    area: { en: 'Sharq', ar: 'شرق' },
    position: { latitude: 29.3345, longitude: 48.076 },
    pinned: { en: 'Salmiya', ar: 'السالمية' },
    mobile: '51112233',
    dialling: '+965',
  },
} as const;

export const NAME = { en: 'Noor Al Salem', ar: 'نور السالم' };
export const STREET = 'Palm Grove Road';

/** Opens a newly installed app, without choices in the address. */
export async function firstLaunch(
  page: Page,
  context: BrowserContext,
  { root, lang }: Visit,
): Promise<Frame> {
  // Permissions and position are set before the page loads, so that they already apply when the
  // app first asks for them.
  await context.grantPermissions(['geolocation', 'notifications']);
  await context.setGeolocation(HOME[root].position);
  await page.goto('/');
  const app = appOn(page);
  // The country is found by its name in the visit's language, and nothing here chooses a language,
  // so the app must already start in it.
  await app.getByRole('radio', { name: HOME[root].country[lang] }).click();
  await app.getByTestId('btnContinue').click();
  await app.getByTestId('btnOnBoarding').click();
  await app.getByTestId('btnShopAll').click();
  await app.getByTestId('tab-Home').waitFor();
  return app;
}

/** Searches for a product and adds it to the basket. */
export async function addToBasket(app: Frame, name: string): Promise<void> {
  await (await findProduct(app, name)).click();
  await find(app, 'btnAddToBasketButton').click();
  await find(app, 'btnCheckoutNow').click();
}

/**
 * hasText finds parts of a text and ignores case, so a product whose name is contained in
 * another's would match both lines.
 */
export const lineOf = (app: Frame, { name }: Product, lang: 'en' | 'ar' = 'en') =>
  find(app, /^line_/).filter({ hasText: name[lang] });

/** Expects the delivery step, then goes back. */
export async function seeDelivery(app: Frame): Promise<void> {
  await expect(find(app, 'txtToolbarTitle')).toHaveText(/Shipping|Checkout|Buy now|إتمام الشراء/);
  await find(app, 'toBackArrow').last().click();
}

/** The code in the last message to this receiver. */
export async function codeFor(page: Page, receiver: string): Promise<string> {
  const last = async () => {
    const { messages } = await sandboxState(page);
    // Takes five digits at the very end of the text: 'Your code is 48213' gives '48213'. Without a
    // message, the empty text doesn't match and the result is undefined, which keeps the poll
    // below going.
    return /\d{5}$/.exec(messages.find(({ to }) => to === receiver)?.text ?? '')?.[0];
  };
  await expect.poll(last).toBeTruthy();
  return (await last())!;
}

async function proveNumber(page: Page, app: Frame, root: Root): Promise<void> {
  const { dialling, mobile } = HOME[root];
  // Messages are addressed to the full number, '+971' and '501112233' joined, while the forms are
  // given only the part without the dialling code.
  const code = await codeFor(page, dialling + mobile);
  await find(app, 'txtCode1').click();
  // Only the first box is clicked. The keys go to whatever has the focus, so the app has to move
  // it from box to box.
  await page.keyboard.type(code);
  await submit(app);
}

/** Creates an account from the sign-in page before the checkout. */
export async function signUp(page: Page, app: Frame, { root, lang }: Visit, email: string): Promise<void> {
  await app.getByTestId('btnSignUpNow').click();
  await app.getByTestId('txtFullName').fill(NAME[lang]);
  await app.getByTestId('txtEmail').last().fill(email);
  // The password differs from PASSWORD by the added '!', so a later sign-in to this account needs
  // it too.
  await app.getByTestId('txtEnterPassword').fill(`${PASSWORD}!`);
  await app.getByTestId('txtMobileNumber').fill(HOME[root].mobile);
  await app.getByTestId('chkConsent').click();
  // Here the number must be confirmed before the form is sent. With the other root, this is left
  // to openWallet.
  if (root === 'broadleaf') {
    await app.getByRole('button', { name: lang === 'en' ? 'Verify' : 'تحقّق' }).click();
    await proveNumber(page, app, root);
    await expect(app.getByText(/\(verified\)|\(تم التأكيد\)/)).toBeVisible();
  }
  await submit(app);
}

/** Chooses delivery to the phone's position, which is outside the area chosen before. */
export async function deliverToPin(app: Frame, { root, lang }: Visit, email = ''): Promise<void> {
  const { pinned, mobile } = HOME[root];
  await find(app, 'btnChangeMapLocationButton').click();
  await find(app, 'btnLocateMe').click();
  // Confirming too early could take over the former place, so the address under the pin has to
  // change first.
  await expect(find(app, 'txtPinAddress')).toContainText(pinned[lang]);
  await find(app, 'txtConfirmLocationButton').click();
  await expect(find(app, 'txtPinnedAddress')).toContainText(pinned[lang]);
  await find(app, 'txtFullName').fill(NAME[lang]);
  await find(app, 'txtMobileNumber').fill(mobile);
  // By default no email is filled in, so callers pass one only where the form asks for it.
  if (email) await find(app, 'txtEmail').fill(email);
  await find(app, 'txtAddressLine1').fill('12');
  await find(app, 'txtAddressLine2').fill(STREET);
  if (root === 'broadleaf') await find(app, 'txtAddressLine3').fill('4');
}

export async function goToPayment(app: Frame): Promise<void> {
  await find(app, GO_ON).click();
  await expect(payButton(app)).toBeEnabled();
}

/** Pays with a new card. The last digit of the security code sets the bank's response. */
export async function payWith(app: Frame, number: string, cvv: string): Promise<void> {
  // The card form may already be open, and then the payment mode isn't pressed again. count()
  // doesn't wait, so the payment step must be on the screen, as it is after goToPayment.
  if ((await find(app, 'txtCardNumber').count()) === 0) await find(app, 'mode_CREDIT_CARD').click();
  await fillCard(app, cvv, number);
  await payButton(app).click();
}

export async function moveParcels(page: Page, order: string, button: string): Promise<void> {
  const { parcels } = await sandboxState(page);
  // The slash keeps order 12 from also matching the parcels of order 123. They are moved one after
  // the other, from a list that is read once.
  for (const { id } of parcels.filter((parcel) => parcel.id.startsWith(`${order}/`))) {
    await press(page, 'parcels', id, button);
  }
}

/** Opens the wallet. A shopper who signed up during the checkout first confirms the mobile number. */
export async function openWallet(page: Page, app: Frame): Promise<void> {
  // The form must already contain the number used at sign-up, as the code is then looked up for
  // that number.
  await expect(find(app, 'txtWalletNumber')).toHaveValue(HOME.hybris.mobile);
  await find(app, 'btnSendWalletCode').click();
  await proveNumber(page, app, 'hybris');
  await find(app, 'btnUseOwnNumber').click();
  await find(app, 'btnGoOn').click();
}
