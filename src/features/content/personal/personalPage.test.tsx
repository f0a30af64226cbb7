import { renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { searchEngines } from '@/navigation/links/searchEngines';
import { allQuiet } from '@/testing/allQuiet';
import { reconnect } from '@/testing/reconnect';
import { startStore } from '@/testing/render';
import { need, reword, sandbox } from '@/testing/sandbox';
import { CMSPage } from '../models/CMSPage';
import { mergeShopperSlots } from './mergeShopperSlots';
import { usePersonalPage } from './usePersonalPage';

const target = { title: 'Picked for you', strategy: 'top_selling' };
const page = readModel(CMSPage, {
  slots: [
    {
      slotId: 'Targeted',
      components: [
        {
          type: 'QRTTargetedUsersRecommendationComponent',
          departmentRecommendations: { guest: { ...target, title: 'Popular now' }, registered: target },
        },
      ],
    },
  ],
});

beforeEach(() => {
  need('experiments');
  startStore();
});

const ask = (department = 'women', isSignedIn = false) =>
  renderHook((wish) => usePersonalPage(wish.department, page, wish.isSignedIn), {
    initialProps: { department, isSignedIn },
  });

test('the engine fills the editors’ rail with products of the department, under the editors’ title', async () => {
  const { result, rerender } = ask();
  const railOf = () => result.current?.rails.find(({ template }) => template === 'dept_rec_top_selling');
  await waitFor(() => expect(railOf()?.title).toBe('Popular now'));
  const women = railOf()?.products.map(({ code }) => code);

  rerender({ department: 'men', isSignedIn: true });
  expect(result.current, 'meant for somebody else').toBeUndefined();
  await waitFor(() => expect(railOf()?.title).toBe('Picked for you'));
  expect(railOf()?.products.some(({ code }) => women?.includes(code))).toBe(false);
});

test.each<[string, Record<string, string>, string[]]>([
  ['an offer is shown', { PromoView: 'visible' }, ['<div>Free delivery <b>this weekend</b></div>']],
  ['a shopper in the control group sees no offer', { PromoView: 'control' }, []],
  ['an offer that is switched off is not shown', { PromoView: 'hidden' }, []],
])('%s', async (_, switches, texts) => {
  Object.assign(sandbox.shared.settingsOf('monetate').switches, switches);
  const { result } = ask();
  await waitFor(() => expect(result.current?.offers.map(({ text }) => text)).toEqual(texts));
});

test('an offer that only has settings is shown', async () => {
  sandbox.shared.settingsOf('monetate').switches.PromoView = 'visible';
  reword('"visible":', '"unknown":');
  const { result } = ask();
  await waitFor(() => expect(result.current?.offers).toHaveLength(1));
});

test('slots written for one shopper replace those of the page, and immediately so after a reload', async () => {
  sandbox.shared.settingsOf('monetate').switches.CustomUserSlots = 'visible';
  const pageWith = (...slots: string[]) => readModel(CMSPage, { slots: slots.map((slotId) => ({ slotId })) });
  const { result, rerender } = renderHook(
    (page) => mergeShopperSlots(page, usePersonalPage('women', page, false)?.slots),
    { initialProps: pageWith('HeroSlot', 'Rest') },
  );
  const shownSlots = () =>
    result.current?.slots.map(({ slotId, components }) => [
      slotId,
      components.flatMap(({ rotatingImagesData }) => rotatingImagesData.map(({ urlLink }) => urlLink)),
    ]);
  await waitFor(() =>
    expect(shownSlots()).toEqual([
      ['HeroSlot', ['/offers']],
      ['Rest', []],
    ]),
  );
  rerender(pageWith('HeroSlot', 'News'));
  expect(shownSlots()).toEqual([
    ['HeroSlot', ['/offers']],
    ['News', []],
  ]);
});

test('the engine names the order of relevance for listings, and takes it back', async () => {
  const { switches } = sandbox.shared.settingsOf('monetate');
  switches.ReRankPLPAlgoliaInfo = 'visible';
  const { rerender } = ask();
  await waitFor(() => expect(searchEngines.relevanceSuffix).toBe('best-seller'));
  switches.ReRankPLPAlgoliaInfo = 'control';
  rerender({ department: 'men', isSignedIn: false });
  await waitFor(() => expect(searchEngines.relevanceSuffix).toBe(''));
});

test('a page stays as it is when the engine fails, and gets its additions once the connection is back', async () => {
  sandbox.shared.settingsOf('monetate').failure = 'error';
  const { result } = ask();
  await allQuiet();
  expect(result.current).toBeUndefined();
  sandbox.shared.settingsOf('monetate').failure = 'none';
  reconnect();
  await waitFor(() => expect(result.current?.rails.length).toBeGreaterThan(0));
});
