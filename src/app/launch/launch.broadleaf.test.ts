/*
 * Runs whole starts against the sandbox to check two points of timing: what is loaded before the
 * first page is shown, and that the splash video holds back the first screen.
 */
import { expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { AuthService } from '@/features/session/services/AuthService';
import { firstPage } from '@/navigation/firstPage';
import { getBRFacetKey } from '@/navigation/links/bloomreachFacets';
import { NavigationService } from '@/navigation/NavigationService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { launch } from './launch';

// Runs first, because the names stay for later starts.
test('the editors’ names of facets are there before the first page is, for a link that started the app', async () => {
  startStore();
  vi.spyOn(NavigationService, 'navigationToScreen').mockReturnValue();
  // This promise never resolves, so tasks that wait for the first page cannot be what loads the
  // names.
  vi.spyOn(firstPage, 'whenShown').mockReturnValue(new Promise(() => {}));
  await launch(Promise.resolve());
  // launch does not wait for its tasks, so the names may arrive after it has resolved.
  await vi.waitFor(() => expect(getBRFacetKey('ageGroup.en')).toBe('العمر|Age'));
});

test('the app opens at the end of the splash video, even if the session is restored earlier', async () => {
  startStore();
  const open = vi.spyOn(NavigationService, 'navigationToScreen').mockReturnValue();
  const restore = vi.spyOn(AuthService, 'restore');
  // Without a chosen country, launch would skip restoring the session, and the wait below would
  // fail.
  await LocalStorage.set(LocalStorageKeys.CountrySelectionScreen, true);
  await sandbox.fetch(
    new Request('http://localhost/svc/commerce/config', {
      method: 'PATCH',
      body: JSON.stringify({ isSplashVideoEnabled: true }),
    }),
  );

  // Replaced at once, since a promise runs its executor synchronously. Calling it later plays the
  // end of the film.
  let endFilm = () => {};
  const launching = launch(
    new Promise<void>((resolve) => {
      endFilm = resolve;
    }),
  );
  await vi.waitFor(() => expect(restore).toHaveResolvedWith({ status: true, message: '' }));
  // Lets the remaining work settle, so that a screen opened too early would be noticed.
  await allQuiet();
  expect(configuration.current().isSplashVideoEnabled).toBe(true);
  expect(open).not.toHaveBeenCalled();
  endFilm();
  await launching;
  expect(open).toHaveBeenCalledExactlyOnceWith('onBoarding', { screen: 'enableLocation' });
});
