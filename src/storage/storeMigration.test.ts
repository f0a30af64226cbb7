import { beforeEach, expect, it, vi } from 'vitest';
import { legacyStore } from '@/platform/AsyncStore';
import { BuildConfig } from '@/platform/BuildConfig';
import { keyValueStore } from '@/platform/KeyValueStore';
import { SharedGroupPreferences } from '@/platform/SharedGroupPreferences';
import { appRoot, isHybris } from '@/root';

let brokenKey: string | undefined;
let isDead = false;
vi.mock('@/platform/AsyncStore', async (load) => {
  const platform = await load<typeof import('@/platform/AsyncStore')>();
  const getItem = async (key: string) => {
    if (key === brokenKey) throw new Error('The disk does not answer');
    return platform.legacyStore.getItem(key);
  };
  const getAllKeys = async () => {
    if (isDead) throw new Error('There is no disk');
    return platform.legacyStore.getAllKeys();
  };
  return { ...platform, legacyStore: { ...platform.legacyStore, getItem, getAllKeys } };
});

const credentials = vi.hoisted(() => new Map<string, string>());
vi.mock('@/platform/CredentialStore', () => ({
  CredentialStore: {
    get: async (name: string) => credentials.get(name),
    set: async (name: string, value: string) => void credentials.set(name, value),
    remove: async (name: string) => void credentials.delete(name),
  },
}));

const OLD = { flag: 'true', off: 'false', word: '"zento"', record: '{"value":"AE-DU"}' };
const VALUES = { flag: true, off: false, word: 'zento', record: { value: 'AE-DU' } };
const keys = Object.keys(OLD);

const start = async () => {
  vi.resetModules();
  return (await import('./LocalStorage')).LocalStorage;
};

beforeEach(async () => {
  brokenKey = undefined;
  isDead = false;
  credentials.clear();
  vi.spyOn(console, 'info').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  for (const [key, text] of Object.entries(OLD)) await legacyStore.setItem(key, text);
});

it('copies every value from the old store, and leaves it for the other root unless it is removed', async () => {
  const storage = await start();
  expect(await storage.multiGet(keys)).toEqual(VALUES);
  expect((await legacyStore.getAllKeys()).sort()).toEqual([...keys].sort());
  await storage.remove('word');
  expect(await legacyStore.getItem('word')).toBeNull();
});

it('empties the old store when the other root has already copied it', async () => {
  const other = appRoot === 'hybris' ? 'broadleaf' : 'hybris';
  keyValueStore('migration').set(`hasMigratedFromLegacyStore.${other}`, 'true');
  expect(await (await start()).multiGet(keys)).toEqual(VALUES);
  expect(await legacyStore.getAllKeys()).toEqual([]);
});

it.each([
  ['a password', {}, undefined],
  ['Facebook', { facebookToken: 'secret-5' }, 'facebook'],
  ['Apple', { appleToken: 'secret-6' }, 'apple'],
])(
  'keeps a shopper signed in with %s, with the tokens only in the credential store',
  async (_, socialToken, sign_in_type) => {
    const facts = { user_type: 'registered', username: 'sara@shopper.example' };
    const tokens = { access_token: 'secret-1', refresh_token: 'secret-2', ...socialToken };
    await legacyStore.setItem('TOKEN', JSON.stringify({ ...tokens, ...facts, password: 'secret-3' }));
    await start();
    const { StorageService } = await import('./StorageService');
    expect(await StorageService.getUserToken()).toEqual({ ...tokens, ...facts, sign_in_type });
    expect(JSON.stringify({ ...localStorage })).not.toContain('secret');
  },
);

it.each(['old store', 'entries of the host app'])(
  'finds the cookies of a Broadleaf session in the %s, and leaves none there',
  async (place) => {
    const cookies = 'session=secret-4; shop=5';
    if (place === 'old store') await legacyStore.setItem('COOKIE', JSON.stringify(cookies));
    else await SharedGroupPreferences.setItem('sessions_cookies', cookies, BuildConfig.APP_GROUPS);
    await start();
    const { StorageService } = await import('./StorageService');
    await StorageService.getUserToken();
    expect(await StorageService.getCookieFromDevice()).toBe(isHybris ? '' : cookies);
    expect(await StorageService.isLoggedInUser(), 'the cookies alone are a session').toBe(!isHybris);
    expect(JSON.stringify({ ...localStorage })).not.toContain('secret');
  },
);

it('finds no session of a deleted app, whose secrets an iPhone keeps', async () => {
  for (const root of ['hybris', 'broadleaf']) {
    credentials.set(`${root}.session`, '{"access_token":"secret-1"}');
    credentials.set(`${root}.cookies`, 'session=secret-4');
  }
  await start();
  const { StorageService } = await import('./StorageService');
  expect(await StorageService.isLoggedInUser()).toBe(false);
  expect([...credentials.keys()].filter((name) => name.startsWith(appRoot))).toEqual([]);
});

it('keeps a member signed in when another value cannot be copied', async () => {
  brokenKey = 'word';
  const session = { access_token: 'secret-1', user_type: 'registered' };
  await legacyStore.setItem('TOKEN', JSON.stringify(session));
  await legacyStore.setItem('COOKIE', '"session=secret-4"');
  for (let time = 0; time < 2; time++) {
    await start();
    const { StorageService } = await import('./StorageService');
    expect(await StorageService.getUserToken()).toMatchObject(session);
    expect(await StorageService.getCookieFromDevice()).toBe(isHybris ? '' : 'session=secret-4');
    expect(JSON.stringify({ ...localStorage })).not.toContain('secret');
  }
});

it('keeps a member signed in when the credential store takes nothing at the first start', async () => {
  const session = { access_token: 'secret-1', user_type: 'registered' };
  await legacyStore.setItem('TOKEN', JSON.stringify(session));
  await legacyStore.setItem('COOKIE', '"session=secret-4"');
  const refusal = vi.spyOn(credentials, 'set').mockImplementation(() => {
    throw new Error('The key store is locked');
  });
  for (const isLocked of [true, false]) {
    if (!isLocked) refusal.mockRestore();
    await start();
    const { StorageService } = await import('./StorageService');
    expect(await StorageService.isLoggedInUser()).toBe(true);
    // Each root renews its session with one of them.
    if (isHybris) expect(await StorageService.getUserToken()).toMatchObject(session);
    else expect(await StorageService.getCookieFromDevice()).toBe('session=secret-4');
  }
});

it('forgets that a session once ended, because the shopper has signed in again since', async () => {
  await legacyStore.setItem('BUNDLE_RELOAD', 'true');
  expect(await (await start()).get('BUNDLE_RELOAD')).toBeNull();
  await (await start()).set('BUNDLE_RELOAD', true);
  expect(await (await start()).get('BUNDLE_RELOAD')).toBe(true);
});

it.each(keys)('loses nothing when copying fails at "%s", and the next start finishes it', async (key) => {
  brokenKey = key;
  const broken = await start();
  await broken.set('record', { value: 'AE-SH' });
  await broken.remove('off');
  brokenKey = undefined;
  expect(await broken.multiGet(keys)).toEqual({ flag: true, word: 'zento', record: { value: 'AE-SH' } });

  const next = await start();
  expect(await next.multiGet(keys)).toEqual({ flag: true, word: 'zento', record: { value: 'AE-SH' } });
});

it('works without the old store if that cannot be read', async () => {
  isDead = true;
  await (await start()).set('word', 'pellan');
  expect(await (await start()).get('word')).toBe('pellan');
});

it('copies only once: later starts do not read the old store', async () => {
  await (await start()).set('word', 'pellan');
  await legacyStore.setItem('word', '"stale"');
  expect(await (await start()).get('word')).toBe('pellan');
  expect(await legacyStore.getItem('word')).toBe('"stale"');
  await legacyStore.setItem('TOKEN', '{"access_token":"secret of an earlier release, used in between"}');
  await (await start()).get('word');
  await vi.waitFor(async () => expect(await legacyStore.getItem('TOKEN')).toBeNull());
});
