import type { Hono } from 'hono';
import { html } from 'hono/html';
import { passwordRule } from '../../catalogue/shoppers';
import type { SandboxEnv } from '../../service';
import { worldState } from '../../world';
import { findAccount } from '../hybris/accounts';
import { sendMessage } from '../messages';
import type { Form } from './authGrants';
import { page, serverOf } from './authPages';
import { giveFormToken, hasFormToken, sessionOf } from './authSession';
import { refuse } from './refuse';

const resetKeysOf = worldState('password reset keys', () => new Map<string, string>());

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
      const key = crypto.randomUUID();
      resetKeysOf(c.var.world).set(key, account.email);
      sendMessage(
        c.var.world,
        account.email,
        `Choose a new password: ${serverOf(c)}/auth/reset-password?key=${key}`,
      );
    }
    // Nobody learns here who has an account.
    return page(c, 'Look into your e-mails');
  });

  /** Where the link of the e-mail leads. */
  const reset = '/auth/reset-password';
  app.get(reset, (c) =>
    c.html(html`<!doctype html><title>New password</title><form method="post">
      <input name="password" type="password" aria-label="New password"><button>Save</button></form>`),
  );
  app.post(reset, async (c) => {
    const { password = '' } = (await c.req.parseBody()) as Form;
    const keys = resetKeysOf(c.var.world);
    const account = findAccount(c.var.world, keys.get(c.req.query('key') ?? ''));
    if (!account || !passwordRule.test(password)) return refuse(c, 400, 'password_refused');
    keys.delete(c.req.query('key') ?? '');
    account.password = password;
    return page(c, 'Your password has been changed');
  });

  const change = '/auth/change-password';
  app.get(change, (c) => {
    giveFormToken(c);
    return page(c, 'Change password');
  });
  app.post(change, async (c) => {
    const form = (await c.req.parseBody()) as Form;
    if (!hasFormToken(c, form)) return refuse(c, 403, 'invalid_csrf');
    const account = findAccount(c.var.world, sessionOf(c)?.uid);
    if (!account) return refuse(c, 401, 'no_session');
    const { currentPassword, newPassword = '', newPasswordConfirm } = form;
    const isGood = passwordRule.test(newPassword) && newPassword === newPasswordConfirm;
    if (currentPassword !== account.password || !isGood) return refuse(c, 400, 'password_refused');
    account.password = newPassword;
    return c.redirect(`${serverOf(c)}/`);
  });
}
