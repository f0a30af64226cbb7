/*
 * Opens links from two kinds of page and checks which listing timer runs afterwards; a link that
 * is no product search starts none.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { currentScreen } from '@/navigation/mover';
import { NavigationService } from '@/navigation/NavigationService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { startStore } from '@/testing/render';
import { clearPerformanceTracker, isTrackingInProgress } from '@/utils/performance/traces';
import { createLinkOpener } from './createLinkOpener';

// Running traces outlive a test, so one left from the first case would break the last, which
// expects none.
afterEach(clearPerformanceTracker);

test.each([
  ['HOME', '/c/women', ['homeToPLP']],
  ['CATEGORY', '/search?q=dress', ['categoryToPLP']],
  ['HOME', '/offers', []],
] as const)('the time from %s to %s is measured as %j', (from, url, traces) => {
  startStore();
  // Stubbed, so that no screen is really pushed.
  vi.spyOn(NavigationService, 'push').mockReturnValue();
  createLinkOpener(currentScreen as AppNavigation, from)(url);
  expect(['homeToPLP', 'categoryToPLP'].filter(isTrackingInProgress)).toEqual(traces);
});
