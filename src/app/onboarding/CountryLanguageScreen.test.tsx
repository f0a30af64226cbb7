import { expect, test } from 'vitest';
import { renderScreen } from '@/testing/render';
import { sessionTracker, startPerformanceTracking } from '@/utils/performance/traces';
import { CountryLanguageScreen } from './CountryLanguageScreen';

test('the way to the choice of a country is measured before the choice, which restarts the app', async () => {
  startPerformanceTracking('appLaunchToCountrySelection');
  await renderScreen(CountryLanguageScreen);
  expect(sessionTracker).toHaveProperty('appLaunchToCountrySelection');
});
