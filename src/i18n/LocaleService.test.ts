import { expect, it, vi } from 'vitest';
import { SharedStorageKeys } from '@/storage/SharedStorageKeys';

/** Starts the app on a phone with stored data. */
async function start({ address = '/', languages = ['en-GB'] } = {}) {
  window.history.replaceState(null, '', address);
  vi.spyOn(navigator, 'languages', 'get').mockReturnValue(languages);
  vi.resetModules();
  const [{ LocaleService }, { LocalStorage }, { SharedStorage }] = await Promise.all([
    import('./LocaleService'),
    import('@/storage/LocalStorage'),
    import('@/storage/SharedStorage'),
  ]);
  return { LocaleService, LocalStorage, SharedStorage };
}

const isChosen = async (app: Awaited<ReturnType<typeof start>>) =>
  (await app.LocalStorage.get('countrySelectionScreen')) === true;

it.each([
  [{ languages: ['ar-SA', 'en'] }, 'ar', 'ae', false],
  [{ languages: ['fr-FR'] }, 'en', 'ae', false],
  [{ address: '/?concept=nuvella' }, 'en', 'bh', false],
  [{ address: '/?country=kw&lang=ar' }, 'ar', 'kw', true],
])(
  'starts on the phone %o in the language "%s" and the country "%s"',
  async (phone, language, country, isCountryChosen) => {
    const app = await start(phone);
    expect(await app.LocaleService.load()).toMatchObject({ language, country });
    expect(await isChosen(app)).toBe(isCountryChosen);
  },
);

it('takes over a choice that was made in the other root, without asking again', async () => {
  const before = await start();
  await before.LocaleService.setLocale({ language: 'en', country: 'om' });
  await before.LocalStorage.reset();
  await before.SharedStorage.set(SharedStorageKeys.USER_SELECTED_LANGUAGE, 'ar');
  await before.SharedStorage.set(SharedStorageKeys.USER_SELECTED_COUNTRY_CODE, 'qa');

  const app = await start();
  const { AppProcess } = await import('@/platform/AppProcess');
  const restart = vi.spyOn(AppProcess, 'restartAtLaunch').mockImplementation(async () => {});
  await app.LocaleService.load();
  expect(app.LocaleService.current()).toMatchObject({ language: 'ar', country: 'qa' });
  expect(await isChosen(app)).toBe(true);
  expect(restart, 'the layout needs another start').toHaveBeenCalledOnce();

  const next = await start();
  await next.LocaleService.load();
  const { LayoutDirection } = await import('@/platform/LayoutDirection');
  expect(LayoutDirection.isRTL).toBe(true);
});

it.each([
  ['follows then', 1, false, 1],
  ['never follows', 3, false, 1],
  ['can’t store that it has restarted', 3, true, 0],
])('a phone that has lost the layout’s direction and %s has it wrong at %i starts', async (...facts) => {
  const [, wrongStarts, isFull, restarts] = facts;
  await (await start()).LocaleService.setLocale({ language: 'ar', country: 'kw' });
  const restart = vi.fn(async () => {});
  for (let starts = 1; starts <= 3; starts += 1) {
    if (starts <= wrongStarts) localStorage.setItem('zento/direction/rtl', 'false');
    const app = await start();
    const { AppProcess } = await import('@/platform/AppProcess');
    vi.spyOn(AppProcess, 'restartAtLaunch').mockImplementation(restart);
    const setItem = vi.spyOn(localStorage, 'setItem');
    if (isFull)
      setItem.mockImplementation(() => {
        throw new Error('The disk is full');
      });
    expect(await app.LocaleService.load()).toMatchObject({ language: 'ar', country: 'kw' });
    setItem.mockRestore();
  }
  expect(restart).toHaveBeenCalledTimes(restarts);
});

it.each([
  [
    'in the other root, after which an earlier release kept the older choice',
    { country_opted: 'ae', selected_lang: 'ar' },
    'ar',
  ],
  ['without its language', { country_opted: 'ae' }, 'en'],
])('opens the country that was chosen last: %s', async (_, hostEntries, language) => {
  const app = await start();
  await app.LocalStorage.set('LOCALE', { language: 'en', country: 'kw' });
  for (const [key, text] of Object.entries(hostEntries)) await app.SharedStorage.set(key, text);
  expect(await app.LocaleService.load()).toMatchObject({ language, country: 'ae' });
  expect(await app.LocalStorage.get('LOCALE')).toEqual({ language, country: 'ae' });
});

it('asks again when the concept does not sell in the chosen country', async () => {
  const app = await start({ address: '/?concept=tillo' });
  await app.SharedStorage.set(SharedStorageKeys.LOCALE, { language: 'en', country: 'qa' });
  await app.LocalStorage.set('countrySelectionScreen', true);
  expect(await app.LocaleService.load()).toMatchObject({ country: 'ae' });
  expect(await isChosen(app)).toBe(false);
});

it('starts with the defaults when the stored choice is invalid or cannot be read', async () => {
  const app = await start();
  await app.SharedStorage.set(SharedStorageKeys.LOCALE, { language: 'de', country: 'xx' });
  const { prepareStorage } = await import('@/storage/prepareStorage');
  vi.spyOn(await prepareStorage(), 'getItem').mockRejectedValue(new Error('The disk does not answer'));
  expect(await app.LocaleService.load()).toMatchObject({ language: 'en', country: 'ae' });
});

it('tells the host the next start’s country, even if a session is saved before the restart', async () => {
  const app = await start();
  const { StorageService } = await import('@/storage/StorageService');
  await app.LocaleService.setLocale({ language: 'en', country: 'ae' });
  await app.LocaleService.keepForNextStart({ language: 'ar', country: 'kw' });
  await StorageService.saveUserToken({ access_token: 'token', user_type: 'guest' });
  expect(await app.SharedStorage.get(SharedStorageKeys.USER_SELECTED_COUNTRY_CODE)).toBe('kw');
  expect(app.LocaleService.current().country).toBe('ae');
});
