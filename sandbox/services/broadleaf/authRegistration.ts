/*
 * Creates accounts from the registration form and sends the shopper on, either signed in or to the
 * login page until the address is confirmed. Both submit routes share the handler that `submit`
 * makes; its flag decides whether a mobile number must be proven by a code. The form is checked
 * before anything is stored, so a refused one leaves no account behind, and the browser returns to
 * the form page with the problem's key in the query. Newsletters, mobile number and loyalty follow
 * the account, since they are attached to it.
 */
import type { Context, Hono } from 'hono';
import { passwordRule } from '../../catalogue/shoppers';
import { joinAtSignUp } from '../../loyalty/memberships';
import { sendMessage } from '../../messages/messages';
import { addAccount, findAccount, takeMobile } from '../../people/accounts';
import { readMobile } from '../../people/mobileNumbers';
import { chooseNewsletters } from '../../people/newsletters';
import { codesOf } from '../../people/oneTimeCodes';
import type { SandboxEnv } from '../../service';
import type { Form } from './authGrants';
import { type Problem, page, serverOf } from './authPages';
import { giveFormToken, hasFormToken, startSession } from './authSession';
import { countryOfClient } from './authSocial';
import { refuse } from './refuse';

/** Shops that confirm a new shopper's address before the first sign-in. */
const confirmsAddress = (clientId = ''): boolean => clientId.startsWith('voltari');

function problemOf(c: Context<SandboxEnv>, form: Form, needsCode: boolean): Problem | undefined {
  const { email = '', firstName, password = '', mobileNumber, otp = '' } = form;
  // The order of the checks decides which problem is reported when there are several. A
  // confirmation that is absent or differs counts as incomplete, not as a weak password.
  const isComplete = email.includes('@') && firstName && password === form.passwordConfirmation;
  if (!isComplete) return 'register.error.incomplete';
  if (findAccount(c.var.world, email)) return 'register.error.email-in-use';
  if (!passwordRule.test(password)) return 'register.error.weak-password';
  // The number is optional even on the route with codes; only one that was given must be proven.
  if (!needsCode || !mobileNumber) return undefined;
  const number = readMobile(mobileNumber);
  // A number that `readMobile` can't read gives the same error as a wrong code.
  return number && codesOf(c.var.world).wasAccepted(number.whole, otp) ? undefined : 'register.error.code';
}

const submit = (needsCode: boolean) => async (c: Context<SandboxEnv>) => {
  const form = (await c.req.parseBody()) as Form;
  if (!hasFormToken(c, form)) return refuse(c, 403, 'invalid_csrf');
  const server = serverOf(c);
  const problem = problemOf(c, form, needsCode);
  if (problem) return c.redirect(`${server}/auth/register?error=${problem}`);

  const { email = '', password = '', firstName = '', lastName = '', client_id } = form;
  const number = readMobile(form.mobileNumber);
  const country = countryOfClient(client_id);
  // Has to be read before the new account gets the number, so that it names whoever held it until
  // now.
  const numberOwner = findAccount(c.var.world, number?.whole);
  const consent = form.dataProcessingConsent === 'true';
  const account = addAccount(c.var.world, { email, password, firstName, lastName, country, consent });
  // Cuts the country's two letters and `-app` off the client id and puts the country behind a
  // hyphen: `zentokw-app` becomes `zento-kw`.
  const shop = `${client_id?.replace(/..-app$/, '')}-${country}`;
  chooseNewsletters(c.var.world, account.email, form.receiveNewsletter === 'true' ? [shop] : []);
  if (number && needsCode) takeMobile(c.var.world, number, account);
  else if (number) account.mobile.number = number.national;
  joinAtSignUp(c.var.world, account, form.ovantiAccountAction, numberOwner);
  if (confirmsAddress(client_id)) {
    // Login turns the account away while this is false, so no session is started here; the confirm
    // route sets it to true.
    account.account.emailVerified = false;
    sendMessage(c.var.world, email, `Confirm your address: ${server}/auth/confirm?email=${email}`);
    return c.redirect(`${server}/auth/login`);
  }
  startSession(c, { uid: account.email });
  // The shop's own front page; an address elsewhere is not followed.
  return c.redirect(form.returnTo?.startsWith(`${server}/`) ? form.returnTo.replace(/\/$/, '') : server);
};

export function registrationRoutes(app: Hono<SandboxEnv>): void {
  app.get('/auth/register', (c) => {
    giveFormToken(c);
    return page(c, 'Create an account');
  });
  app.post('/auth/register/submit', submit(false));
  /** Takes the code that proved the mobile number. */
  app.post('/auth/register/v1/submit', submit(true));
  app.get('/auth/confirm', (c) => {
    const account = findAccount(c.var.world, c.req.query('email'));
    if (account) account.account.emailVerified = true;
    return page(c, 'Thank you');
  });
  // Where a changed password leads, and a registration without a usable `returnTo`.
  app.get('/', (c) => page(c, 'Welcome'));
}
