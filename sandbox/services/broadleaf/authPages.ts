import type { Context } from 'hono';
import { html } from 'hono/html';
import type { SandboxEnv } from '../../service';

/** The server's address as the caller knows it. */
export const serverOf = (c: Context): string => c.req.url.slice(0, c.req.url.indexOf('/auth/'));

/** Marks on a page that tell clients the error. */
const PROBLEMS = {
  'register.error.email-in-use': 'An account with this e-mail address already exists.',
  'register.error.weak-password': 'The password is too weak.',
  'register.error.code': 'The code does not belong to the mobile number.',
  'register.error.incomplete': 'Name, e-mail address or password is missing.',
  'login.error.bad-credentials': 'E-mail address or password is wrong.',
  'login.error.user-inactive': 'Please follow the link in our e-mail first.',
} as const;

export type Problem = keyof typeof PROBLEMS;

const isProblem = (text = ''): text is Problem => Object.hasOwn(PROBLEMS, text);

/** A page of the authorisation server. The app reads its marks, and never shows it. */
export function page(c: Context<SandboxEnv>, title: string) {
  const problem = c.req.query('error');
  return c.html(html`<!doctype html>
    <html lang="en">
      <head><meta charset="utf-8"><title>${title}</title></head>
      <body>
        <h1>${title}</h1>
        ${isProblem(problem) ? html`<p class="form-error" data-error="${problem}">${PROBLEMS[problem]}</p>` : ''}
      </body>
    </html>`);
}
