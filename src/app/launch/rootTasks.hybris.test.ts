import { expect, it, vi } from 'vitest';
import { legacyStore } from '@/platform/AsyncStore';

const trackAppInstall = vi.hoisted(() => vi.fn());
vi.mock('@/features/analytics/services/AnalyticsServiceHelper', () => ({
  AnalyticsServiceHelper: { trackAppInstall, trackAppStore: vi.fn() },
}));

it.each([
  ['an installation', false, 1],
  ['an update from an earlier release', true, 0],
])('%s is reported as one only at its first start', async (_, hasEarlierData, count) => {
  if (hasEarlierData) await legacyStore.setItem('countrySelectionScreen', 'true');
  trackAppInstall.mockClear();
  for (let start = 0; start < 2; start++) {
    vi.resetModules();
    await (await import('./rootTasks')).rootLaunchTasks.saveInstaller();
  }
  expect(trackAppInstall).toHaveBeenCalledTimes(count);
});
