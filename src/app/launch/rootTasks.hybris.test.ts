import { isDeepStrictEqual } from 'node:util';
import { expect, it, vi } from 'vitest';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { legacyStore } from '@/platform/AsyncStore';
import { dispatch } from '@/store/dispatch';

vi.mock('@/store/dispatch', () => ({ dispatch: vi.fn() }));

it.each([
  ['an installation', false, 1],
  ['an update from an earlier release', true, 0],
])('%s is reported as one only at its first start', async (_, hasEarlierData, count) => {
  if (hasEarlierData) await legacyStore.setItem('countrySelectionScreen', 'true');
  vi.mocked(dispatch).mockClear();
  for (let start = 0; start < 2; start++) {
    vi.resetModules();
    await (await import('./rootTasks')).rootLaunchTasks.saveInstaller();
  }
  const installation = AnalyticsActions.trackAppInstall();
  const reports = vi
    .mocked(dispatch)
    .mock.calls.filter(([action]) => isDeepStrictEqual(action, installation));
  expect(reports).toHaveLength(count);
});
