import { beforeEach, expect, it, vi } from 'vitest';

/** Starts the app on a phone with stored data. */
async function start() {
  vi.resetModules();
  const [{ I18nService }, { LanguageUtils }, { LocaleService }, { AppProcess }] = await Promise.all([
    import('./I18nService'),
    import('./LanguageUtils'),
    import('./LocaleService'),
    import('@/platform/AppProcess'),
  ]);
  await I18nService.init();
  return {
    I18nService,
    LanguageUtils,
    LocaleService,
    restart: vi.spyOn(AppProcess, 'restart').mockReturnValue(),
  };
}

let app: Awaited<ReturnType<typeof start>>;
beforeEach(async () => {
  app = await start();
});

const stateOf = ({ I18nService }: typeof app) => [
  I18nService.instance.language,
  I18nService.dir,
  I18nService.isRTL,
  I18nService.t('common:retry'),
];

it('switches the language at once and the direction at the restart, and back again', async () => {
  expect(stateOf(app)).toEqual(['en', 'LTR', false, 'Retry']);
  await app.LanguageUtils.changeLanguage();
  expect(stateOf(app)).toEqual(['ar', 'RTL', false, 'إعادة المحاولة']);
  expect(app.restart).toHaveBeenCalledOnce();

  app = await start();
  expect(stateOf(app)).toEqual(['ar', 'RTL', true, 'إعادة المحاولة']);
  // Pressed twice, because a second press before the restart must not change the language again.
  await app.LanguageUtils.changeLanguage();
  await app.LanguageUtils.changeLanguage();
  app = await start();
  expect(stateOf(app)).toEqual(['en', 'LTR', false, 'Retry']);
});

it.each(['en', 'ar'] as const)(
  'choosing "%s" sets it, whatever the language was before',
  async (language) => {
    for (const before of ['en', 'ar'] as const) {
      await app.LanguageUtils.chooseLocale({ language: before, country: 'ae' });
      app = await start();
      await app.LanguageUtils.chooseLocale({ language, country: 'kw' });
      app = await start();
      expect(stateOf(app).slice(0, 3)).toEqual(
        language === 'ar' ? ['ar', 'RTL', true] : ['en', 'LTR', false],
      );
      expect(app.LocaleService.current().country).toBe('kw');
    }
  },
);

it('restarts in the chosen country even when the phone refuses to store credentials', async () => {
  const { CredentialStore } = await import('@/platform/CredentialStore');
  vi.spyOn(CredentialStore, 'set').mockRejectedValue(new Error('The key store is locked'));
  await app.LanguageUtils.chooseLocale({ language: 'en', country: 'kw' });
  expect(app.restart).toHaveBeenCalledOnce();
});

it('uses the right plural form inside a sentence', async () => {
  const { pointsValues } = await import('@/utils/pointsValues');
  const earns = (points: number) =>
    app.I18nService.t('myAccount:yourOrderWillEarnYouOvantiPoints', pointsValues(points));
  expect([1, 1250].map(earns)).toEqual([
    'You earn 1 Ovanti point with this order',
    'You earn 1,250 Ovanti points with this order',
  ]);
  await app.LanguageUtils.changeLanguage();
  expect([2, 9, 1250].map(earns)).toEqual([
    'يمنحك هذا الطلب نقطتي أوفانتي',
    'يمنحك هذا الطلب 9 نقاط أوفانتي',
    'يمنحك هذا الطلب 1,250 نقطة أوفانتي',
  ]);
});

it('names the loyalty programme as India does, in texts and settings', async () => {
  const { ConfigHelper } = await import('@/config/ConfigHelper');
  const texts = () => [
    app.I18nService.t('checkOut:usePoints'),
    app.I18nService.t('myAccount:createOvantiAccount'),
    app.I18nService.t('checkOut:earnOvantiByCreateAcccount', { count: 2, ovantiPoints: '2' }),
    ConfigHelper.getGlobalMessage('ovanticreatelink'),
  ];
  const there = texts();
  expect(there[0]).toBe('Pay with Ovanti points');
  await app.LocaleService.setLocale({ country: 'in' });
  expect(texts()).toEqual([
    'Pay with Varnel Rewards points',
    'Create a Varnel Rewards account',
    'Join Varnel Rewards now and collect 2 Varnel Rewards points with this order.',
    'Join Varnel Rewards for free',
  ]);
  await app.LocaleService.setLocale({ country: 'ae' });
  expect(texts()).toEqual(there);
});

it('falls back to English, and then to the key', async () => {
  await app.I18nService.changeLanguage();
  app.I18nService.instance.addResource('en', 'common', 'onlyEnglish', 'Up to {{days}} days');
  expect(app.I18nService.tComputed('common:onlyEnglish', { days: 3 })).toBe('Up to 3 days');
  expect(app.I18nService.tComputed('common:nowhere')).toBe('common:nowhere');
});

it('returns the value for the direction of the layout', async () => {
  const { select } = app.I18nService;
  expect([select({ ltr: 'left', rtl: 'right' }), select({ rtl: 4 })]).toEqual(['left', undefined]);
  await app.LanguageUtils.changeLanguage();
  const { select: selectInArabic } = (await start()).I18nService;
  expect([selectInArabic({ ltr: 'left', rtl: 'right' }), selectInArabic({ rtl: 4 })]).toEqual(['right', 4]);
});

it('uses the shopper’s language even if a text lacks a plural form', async () => {
  await app.I18nService.changeLanguage();
  for (const count of [0, 1, 2, 3, 11, 100]) {
    expect(app.I18nService.t('myAccount:maintainTierSubtext', { count })).toMatch(/لتبقى/);
  }
});

it('keeps English and Arabic words in their order, whichever comes first', async () => {
  const lines = async () => {
    const { factLine, wordList } = await import('./wordList');
    return [factLine(['Black', '', 'XS']), wordList(['شارع سالم', 'Salmiya']), factLine(['XS', '×3'])];
  };
  expect(await lines()).toEqual(['Black · XS', '\u200e\u2068شارع سالم\u2069, Salmiya', 'XS · ×3']);
  await app.LanguageUtils.changeLanguage();
  await start();
  expect((await lines())[2]).toBe('\u200f\u2068XS\u2069 · \u2068×3\u2069');
});
