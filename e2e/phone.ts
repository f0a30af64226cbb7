import type { FrameLocator, Page } from '@playwright/test';

type Root = 'hybris' | 'broadleaf';

/** A country that each root serves. */
export const COUNTRY = { hybris: 'ae', broadleaf: 'kw' } as const;

export const VISITS = (['hybris', 'broadleaf'] as Root[]).flatMap((root) =>
  (['en', 'ar'] as const).map((lang) => ({ root, lang, country: COUNTRY[root] })),
);

/** Opens the app past its first-launch choices; what is on the phone's screen. */
export async function openApp(
  page: Page,
  { country, lang, concept = 'zento' }: { country: string; lang: string; concept?: string },
): Promise<FrameLocator> {
  await page.goto(`/?concept=${concept}&country=${country}&lang=${lang}`);
  return page.frameLocator('iframe');
}
