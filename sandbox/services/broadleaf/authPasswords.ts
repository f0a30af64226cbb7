/*
 * Serves three pairs of routes: asking for a new password, choosing one with the key from the
 * e-mail, and changing a known one. The request route mails a key to the account's address, and
 * the reset route passes that key from the link's query to `resetPassword`. Request and change
 * accept a form only with the token that their own GET gives out, so the page has to be loaded
 * before the form is posted.
 */
import type { Hono } from 'hono';
import { html } from 'hono/html';
import { passwordRule } from '../../catalogue/shoppers';
import { sendMessage } from '../../messages/messages';
import { findAccount } from '../../people/accounts';
import { issuePasswordKey, resetPassword, savePassword } from '../../people/passwordKeys';
import type { SandboxEnv } from '../../service';
import type { Form } from './authGrants';
import { page, serverOf } from './authPages';
import { giveFormToken, hasFormToken, sessionOf, startSession } from './authSession';
import { refuse } from './refuse';

export function passwordRoutes(app: Hono<SandboxEnv>): void {
  const request = '/auth/request-password-reset';
  app.get(request, (c) => {
    giveFormToken(c);
    return page(c, 'Forgotten password');
  });
  app.post(request, async (c) => {
    const form = (await c.req.parseBody()) as Form;
    if (!hasFormToken(c, form)) return refuse(c, 403, 'invalid_csrf');
    const account = findAccount(c.var.world, form.username);
    if (account) {
      const key = issuePasswordKey(c.var.world, account);
      sendMessage(
        c.var.world,
        account.email,
        `Choose a new password: ${serverOf(c)}/auth/reset-password?key=${key}`,
      );
    }
    // The answer is the same whether or not the account exists.
    return page(c, 'Look into your e-mails');
  });

  /** Target of the link in the e-mail. */
  const reset = '/auth/reset-password';
  // The form has no action, so the browser posts to the page's own address and the `key` in its
  // query reaches the POST handler.
  app.get(reset, (c) =>
    c.html(html`<!doctype html><title>New password</title><form method="post">
      <input name="password" type="password" aria-label="New password"><button>Save</button></form>`),
  );
  app.post(reset, async (c) => {
    const { password = '' } = (await c.req.parseBody()) as Form;
    // A missing key or password goes on as empty text. Any outcome but `done` gets the same
    // refusal, without the reason.
    const outcome = resetPassword(c.var.world, c.req.query('key') ?? '', password);
    if (outcome !== 'done') return refuse(c, 400, 'password_refused');
    return page(c, 'Your password has been changed');
  });

  const change = '/auth/change-password';
  app.get(change, (c) => {
    // A visitor gets a session of their own, which replaces any other that the app has.
    if (!sessionOf(c)) startSession(c);
    giveFormToken(c);
    return page(c, 'Change password');
  });
  app.post(change, async (c) => {
    const form = (await c.req.parseBody()) as Form;
    if (!hasFormToken(c, form)) return refuse(c, 403, 'invalid_csrf');
    // A session started by the page above has no uid; the change needs one that leads to an
    // account.
    const account = findAccount(c.var.world, sessionOf(c)?.uid);
    if (!account) return refuse(c, 401, 'no_session');
    const { currentPassword, newPassword = '', newPasswordConfirm } = form;
    // An absent new password becomes empty text while an absent confirmation stays undefined, so
    // leaving out both doesn't count as a match.
    const isGood = passwordRule.test(newPassword) && newPassword === newPasswordConfirm;
    if (currentPassword !== account.password || !isGood) return refuse(c, 400, 'password_refused');
    savePassword(c.var.world, account, newPassword);
    return c.redirect(`${serverOf(c)}/`);
  });
}
