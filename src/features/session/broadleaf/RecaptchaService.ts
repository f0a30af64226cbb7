import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { Recaptcha, type RecaptchaClient } from '@/platform/Recaptcha';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { withTimeout } from '@/utils/withTimeout';

/** Actions of the shopper, as the captcha library calls them. */
export const RecaptchaAction = { SIGNUP: 'Signup', LOGIN: 'Login' } as const;
export type RecaptchaPurpose = (typeof RecaptchaAction)[keyof typeof RecaptchaAction];

const TIMEOUT_MS = 10_000;

function siteKey(): string {
  const { iosKey, androidKey } = ConfigHelper.getRecaptchaConfig();
  return PlatformUtils.isIOS() ? iosKey : androidKey;
}

/** Gets captcha tokens, which prove that the shopper is a person. */
export const RecaptchaService = {
  client: undefined as RecaptchaClient | undefined,

  async initialize(): Promise<void> {
    if (RecaptchaService.client) return;
    try {
      RecaptchaService.client = await withTimeout(TIMEOUT_MS, Recaptcha.fetchClient(siteKey()));
      Logger.info('reCAPTCHA initialized successfully');
    } catch (error) {
      Logger.error('reCAPTCHA initialization failed', messageOf(error));
      throw error;
    }
  },
  async execute(action: RecaptchaPurpose): Promise<string> {
    try {
      await RecaptchaService.initialize();
      const token = await withTimeout(TIMEOUT_MS, RecaptchaService.client!.execute(action));
      Logger.info(`reCAPTCHA token generated successfully for action: ${action}`);
      return token;
    } catch (error) {
      Logger.error(`reCAPTCHA token execution failed for action: ${action}`, messageOf(error));
      throw error;
    }
  },
  reset(): void {
    RecaptchaService.client = undefined;
    Logger.info('reCAPTCHA client reset');
  },
};
