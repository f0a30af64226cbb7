import { beforeAll, expect, test } from 'vitest';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { aboutPages, helpPages } from './accountMenus';

beforeAll(async () => {
  await I18nService.init();
  startStore();
});

test.each([
  ['kw', 4],
  ['eg', 3],
] as const)('the help of %s has %i pages', async (country, count) => {
  await LocaleService.setLocale({ country });
  expect(helpPages().childNodes).toHaveLength(count);
});

test.runIf(!isHybris)('with the new design, the web shop’s pages open in their new design', () => {
  startStore().dispatch(ExperimentActions.changeDesigns({ isTokenizedUIRevampEnabled: true }));
  const pages = [helpPages(), aboutPages()].flatMap(({ childNodes }) => childNodes);
  const classic = pages.filter(({ navigationData }) => !navigationData.includes('look=new'));
  // The group's page has no version in the new design.
  expect(classic.map(({ title }) => title)).toEqual(['Love the planet']);
});
