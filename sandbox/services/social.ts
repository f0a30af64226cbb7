/*
 * Plays the sign-in windows of Facebook and Apple. The page shows a button for each person; a
 * click posts the e-mail address back to the same path, where `signIn` makes a token, registers it
 * with the current world and returns what that provider would tell. The page then hands this
 * answer to its opener and closes. Two settings decide whether the address is shared and whether
 * Apple gives the name.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import { everybody } from '../catalogue/shoppers';
import { webPage } from '../pages/webPage';
import { type Provider, socialTokensOf } from '../people/socialIdentities';
import { choice, type SandboxEnv, service } from '../service';

const NAMES: Record<Provider, string> = { facebook: 'Facebook', apple: 'Apple' };

/**
 * Besides the known shoppers of this provider there is one more person at the end, so the list is
 * never empty.
 */
const people = (provider: Provider) => {
  const shoppers = everybody.filter(({ signIn }) => signIn === provider);
  return [...shoppers, { firstName: 'Zeina', lastName: 'Awad', email: 'zeina+new@shopper.example' }];
};

/**
 * The URL-safe form used in tokens: "+" and "/" are replaced and the padding is dropped. `btoa`
 * throws on characters beyond Latin-1, so the values must not contain any, such as Arabic letters.
 */
const base64 = (value: object): string =>
  btoa(JSON.stringify(value)).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');

/** Reads like a signed token; the back ends look it up and check no signature. */
const identityToken = (claims: object): string =>
  `${base64({ alg: 'RS256' })}.${base64(claims)}.${base64({ signature: crypto.randomUUID() })}`;

/** Apple sends name and address only the first time. Later they are only in the token. */
function signIn(c: Context<SandboxEnv>, provider: Provider, login: string) {
  const person = people(provider).find(({ email }) => email === login);
  if (!person) return undefined;
  const { firstName, lastName } = person;
  // Only the address is held back. Apple's token still names the person, because `sub` is the
  // login.
  const email = c.var.setting('email') === 'kept back' ? '' : person.email;
  const now = Date.now();
  const token =
    provider === 'apple'
      ? identityToken({ sub: login, email, exp: Math.floor(now / 1000) + 3600, nonce: crypto.randomUUID() })
      : crypto.randomUUID();
  // Must happen before the answer is made, since it sets the expiry. The name is registered even
  // when Apple's answer leaves it out.
  const { expiresAt } = socialTokensOf(c.var.world).issue(token, { provider, email, firstName, lastName });
  if (provider === 'facebook') return { email, token, issuedAt: now, expiryAt: expiresAt };
  const isFirst = c.var.setting('apple') === 'first sign-in';
  const user = isFirst ? { email, firstName, fullName: `${firstName} ${lastName}` } : {};
  // The empty fields come first and `user` overwrites them, so a later sign-in still has all
  // fields, only blank. A first sign-in has a blank address too when it is kept back.
  return { email: '', firstName: '', fullName: '', ...user, token, authorizationCode: crypto.randomUUID() };
}

/** The sign-in pages of other services. They hand the outcome to the page that opened them, and to no other. */
export const social = service(
  'social',
  'Facebook and Apple sign-in',
  [
    choice('email', 'E-mail address', 'shared', 'kept back'),
    choice('apple', 'Apple gives name and address', 'first sign-in', 'later sign-in'),
  ],
  (app) => {
    app.get('/:provider{facebook|apple}', (c) => {
      // The pattern of the route lets only these two names through, so the cast holds.
      const provider = c.req.param('provider') as Provider;
      return c.html(webPage(NAMES[provider])`
        <style>
          body { margin: 0 auto; padding: 24px; max-width: 360px }
          button { display: block; width: 100%; margin: 12px 0; padding: 12px; font: inherit; text-align: start }
        </style>
        <h1>Continue with ${NAMES[provider]}</h1>
        ${people(provider).map(
          ({ firstName, lastName, email }) =>
            html`<button data-email="${email}">${firstName} ${lastName}<br><small>${email}</small></button>`,
        )}
        <button id="cancel">Cancel</button>
        <script>
          const tell = (social) => {
            opener?.postMessage({ social }, location.origin);
            close();
          };
          document.querySelector('#cancel').onclick = () => tell({ cancelled: true });
          for (const button of document.querySelectorAll('[data-email]')) {
            button.onclick = async () => {
              const body = JSON.stringify({ email: button.dataset.email });
              tell(await (await fetch(location.pathname, { method: 'POST', body })).json());
            };
          }
        </script>`);
    });
    app.post('/:provider{facebook|apple}', async (c) => {
      const { email } = await c.req.json<{ email: string }>();
      const signedIn = signIn(c, c.req.param('provider') as Provider, email);
      // The page passes either body on to its opener without looking at the status, so an unknown
      // address arrives there as an object with `error`.
      return signedIn ? c.json(signedIn) : c.json({ error: 'Nobody has this address' }, 404);
    });
  },
);
