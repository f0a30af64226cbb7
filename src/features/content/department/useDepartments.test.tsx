import { render, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { CommonActions } from '@/store/CommonActions';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { returnAfter } from '@/testing/returnAfter';
import { need, reword } from '@/testing/sandbox';
import { AmpliencePageType } from '../models/AmpliencePageType';
import type { DepartmentState } from './departmentLoader';
import { useDepartments } from './useDepartments';

const host = { pageType: AmpliencePageType.AmplienceDepartmentPage, openLink: () => {} };
const states: DepartmentState[] = [];

function Page() {
  const [state, loader] = useDepartments(host);
  states.push(state);
  useEffect(() => {
    loader.openFirstDepartment();
  }, [loader]);
  return null;
}

/** The number of banners in the row that has one for a customer group only. */
const stories = () =>
  states
    .at(-1)
    ?.cmsData?.slots.find(({ slotId }) => slotId.includes('StoriesSlot'))
    ?.components.flatMap(({ trendingBanners }) => trendingBanners).length;

test('a banner for a customer group disappears at the sign-out, while the page stays', async () => {
  need('departments', 'experiments');
  await I18nService.init();
  const user = {
    ...startStore().getState().user,
    token: { user_type: 'registered' },
    loginResponse: { customer_segment_ids: ['VIP'] },
  };
  const store = startStore({ user: user as never });
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  await waitFor(() => expect(stories()).toBeGreaterThan(1));
  const storyCount = stories() as number;
  const stateCount = states.length;

  store.dispatch(CommonActions.resetUserState());
  await waitFor(() => expect(stories()).toBe(storyCount - 1));
  expect(states.slice(stateCount).every(({ cmsData, loading }) => cmsData && !loading)).toBe(true);
});

test('an open page shows what editors have changed to a shopper who comes back much later', async () => {
  need('departments');
  await I18nService.init();
  states.length = 0;
  render(
    <Provider store={startStore()}>
      <Page />
    </Provider>,
  );
  const page = () => JSON.stringify(states.at(-1)?.cmsData ?? '');
  await waitFor(() => expect(page()).toContain('/c/'));
  const stateCount = states.length;
  reword('/c/', '/c/new');
  await returnAfter(10);
  await allQuiet();
  expect(page()).not.toContain('/c/new');
  await returnAfter(2 * 24 * 60);
  await waitFor(() => expect(page()).toContain('/c/new'));
  expect(states.slice(stateCount).every(({ cmsData, loading }) => cmsData && !loading)).toBe(true);
});
