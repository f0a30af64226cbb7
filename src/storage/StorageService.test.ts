import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { CountryCode } from '@/config/countries';

const credentials = vi.hoisted(() => new Map<string, string>());

vi.mock('@/platform/CredentialStore', () => ({
  CredentialStore: {
    get: async (name: string) => credentials.get(name),
    set: async (name: string, value: string) => {
      if (value) credentials.set(name, value);
      else credentials.delete(name);
    },
    remove: async (name: string) => {
      credentials.delete(name);
    },
    setAccount: async (userName: string, password: string) => {
      credentials.set('account', `${userName}:${password}`);
    },
  },
}));

/** Starts the app on a phone with stored data. */
async function start(os: 'android' | 'ios' = 'android') {
  window.history.replaceState(null, '', `/?os=${os}`);
  vi.resetModules();
  const [{ StorageService }, { LocaleService }, { configuration }] = await Promise.all([
    import('./StorageService'),
    import('@/i18n/LocaleService'),
    import('@/config/configuration'),
  ]);
  return { StorageService, LocaleService, configuration };
}

const browserText = () => JSON.stringify(Object.entries(localStorage));
const allStoredText = () => browserText() + JSON.stringify([...credentials]);

const guest = {
  access_token: 'guest-access',
  refresh_token: 'guest-refresh',
  user_type: 'guest' as const,
  expires_in: 3600,
};
const shopper = {
  access_token: 'shopper-access',
  refresh_token: 'shopper-refresh',
  user_type: 'registered' as const,
  username: 'mona@example.com',
};

beforeEach(() => {
  credentials.clear();
  vi.spyOn(console, 'info').mockReturnValue();
});

describe('the session', () => {
  it.each([guest, shopper])(
    'of a $user_type user is kept after a restart, with its tokens only in the credential store',
    async (token) => {
      await (await start()).StorageService.saveUserToken(token);
      expect(browserText()).not.toMatch(/-(access|refresh)/);

      const { StorageService } = await start();
      expect(await StorageService.getUserToken()).toMatchObject(token);
      expect(await StorageService.isLoggedInUser()).toBe(token === shopper);
    },
  );

  it.each([
    ['signing out', 'userTokenClear'],
    ['replacing it by a guest session', 'saveUserToken'],
  ] as const)('leaves no secrets behind after %s', async (_, way) => {
    const { StorageService } = await start();
    await StorageService.saveUserToken(
      { ...shopper, facebookToken: 'facebook-access', password: ' ' },
      'facebook',
    );
    // Earlier releases kept it.
    credentials.set('userPassword', 'shopper-password');
    await StorageService.setCookieOnDevice('SESSION=shopper-cookie');

    if (way === 'userTokenClear') await StorageService.userTokenClear();
    else await StorageService.saveUserToken(guest);
    await StorageService.setCookieOnDevice('');

    expect(allStoredText()).not.toMatch(/shopper-|facebook-|mona/);
    expect(await StorageService.isLoggedInUser()).toBe(false);
  });

  it('is shared with the host app', async () => {
    const { StorageService } = await start();
    await StorageService.saveUserToken(guest);
    const hostEntries = () => Object.fromEntries([...credentials].filter(([name]) => !name.includes('.')));
    expect(hostEntries()).toEqual({
      account: 'Guest:',
      anonymousToken: 'guest-access',
      userId: 'Guest',
      appStateChanged: 'true',
    });

    await StorageService.saveUserToken(
      { ...shopper, facebookToken: 'facebook-access', password: ' ' },
      'facebook',
    );
    expect(hostEntries()).toEqual({
      account: 'mona@example.com: ',
      accessToken: 'shopper-access',
      refreshToken: 'shopper-refresh',
      userType: 'facebook',
      userId: 'mona@example.com',
      FACEBOOKTOKEN: 'facebook-access',
      appStateChanged: 'true',
    });
  });
});

describe('the cart', () => {
  const sharedCartKeys = () =>
    Object.keys(localStorage)
      .filter((key) => /cart/i.test(key) && key.includes('/group.'))
      .map((key) => key.split('/')[2])
      .sort();

  it.each`
    os           | token      | country | isShared | keys
    ${'android'} | ${guest}   | ${'ae'} | ${true}  | ${['ANONYMOUSCARTID', 'REGISTERCARTID']}
    ${'android'} | ${shopper} | ${'ae'} | ${true}  | ${['REGISTERCARTGUID', 'REGISTERCARTID']}
    ${'ios'}     | ${guest}   | ${'kw'} | ${true}  | ${['cart_code', 'cart_guid']}
    ${'android'} | ${shopper} | ${'in'} | ${true}  | ${[]}
    ${'android'} | ${shopper} | ${'ae'} | ${false} | ${[]}
  `(
    'of a $token.user_type user on $os in $country is shared as $keys (sharing is on: $isShared)',
    async ({ os, token, country, isShared, keys }) => {
      const { StorageService, LocaleService, configuration } = await start(os);
      const settle = async (code: CountryCode) => {
        await LocaleService.setLocale({ country: code });
        configuration.use({ isSupportUniversalBasket: isShared });
      };
      await settle(country);
      await StorageService.saveUserToken(token);
      await StorageService.saveAndShareCart('0001', 'a-guid');
      expect(sharedCartKeys()).toEqual(keys);

      await settle('in');
      await StorageService.clearCart(token === shopper);
      expect(sharedCartKeys()).toEqual([]);
      expect(browserText()).not.toContain('a-guid');
    },
  );

  it('is stored for the shopper even while the sign-in is still being stored', async () => {
    const { StorageService } = await start();
    await StorageService.saveUserToken(guest);
    await Promise.all([
      StorageService.saveUserToken(shopper),
      StorageService.saveAndShareCart('0001', 'a-guid'),
    ]);
    expect(browserText()).toContain('REGISTER_CART_GUID');
    expect(browserText()).not.toContain('GUEST_CART_GUID');
  });
});

it('keeps the result of an experiment only for the country in which it ran', async () => {
  const { StorageService, LocaleService } = await start();
  await LocaleService.setLocale({ country: 'kw' });
  await StorageService.saveSearchEngine('isBloomreachSearch', true);
  await LocaleService.setLocale({ country: 'bh' });
  expect(await StorageService.wasSearchEngineOn('isBloomreachSearch')).toBe(false);
  await LocaleService.setLocale({ country: 'kw' });
  expect(await StorageService.wasSearchEngineOn('isBloomreachSearch')).toBe(true);
});
