import { expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { Recaptcha } from '@/platform/Recaptcha';
import { RecaptchaAction, RecaptchaService } from './RecaptchaService';

const requestToken = () => RecaptchaService.execute(RecaptchaAction.LOGIN);

test('a client is used until it is reset, and one that failed to load is loaded again', async () => {
  const fetchClient = vi.spyOn(Recaptcha, 'fetchClient');
  configuration.use({ recaptchaConfig: { androidKey: 'too short' } });
  await expect(requestToken()).rejects.toThrow();
  configuration.use({ recaptchaConfig: { androidKey: 'k'.repeat(40) } });
  expect(await requestToken()).not.toBe(await requestToken());
  expect(fetchClient).toHaveBeenCalledTimes(2);
  RecaptchaService.reset();
  await requestToken();
  expect(fetchClient).toHaveBeenCalledTimes(3);
});
