import { expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { Recaptcha } from '@/platform/Recaptcha';
import { requestCaptchaToken } from './requestCaptchaToken';

const requestToken = () => requestCaptchaToken('Login');
const configure = (androidKey: string, isCaptchaEnabled = true) =>
  configuration.use({ recaptchaConfig: { isCaptchaEnabled, androidKey } });

test('a captcha client is loaded when it is first needed, and again if that failed', async () => {
  const fetchClient = vi.spyOn(Recaptcha, 'fetchClient');
  configure('k'.repeat(40), false);
  expect(await requestToken()).toBe('');
  expect(fetchClient).not.toHaveBeenCalled();
  configure('too short');
  await expect(requestToken()).rejects.toThrow();
  configure('k'.repeat(40));
  expect(await requestToken()).not.toBe(await requestToken());
  expect(fetchClient).toHaveBeenCalledTimes(2);
});
