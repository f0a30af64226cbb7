import { expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { AuthService } from '@/features/session/services/AuthService';
import { NavigationService } from '@/navigation/NavigationService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { launch } from './launch';

test('the app opens at the end of the splash video, even if the session is restored earlier', async () => {
  startStore();
  const open = vi.spyOn(NavigationService, 'navigationToScreen').mockReturnValue();
  const restored = vi.spyOn(AuthService, 'restore');
  await LocalStorage.set(LocalStorageKeys.CountrySelectionScreen, true);
  await sandbox.fetch(
    new Request('http://localhost/svc/commerce/config', {
      method: 'PATCH',
      body: JSON.stringify({ isSplashVideoEnabled: true }),
    }),
  );

  let endFilm = () => {};
  const launching = launch(
    new Promise<void>((resolve) => {
      endFilm = resolve;
    }),
  );
  await vi.waitFor(() => expect(restored).toHaveResolvedWith({ status: true, message: '' }));
  await allQuiet();
  expect(configuration.current().isSplashVideoEnabled).toBe(true);
  expect(open).not.toHaveBeenCalled();
  endFilm();
  await launching;
  expect(open).toHaveBeenCalledExactlyOnceWith('onBoarding', { screen: 'enableLocation' });
});
