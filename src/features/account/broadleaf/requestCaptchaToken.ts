import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { Recaptcha, type RecaptchaClient } from '@/platform/Recaptcha';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { withTimeout } from '@/utils/withTimeout';

/** Actions of the shopper, as the captcha library calls them. */
export type CaptchaAction = 'Signup' | 'Login';

const TIMEOUT_MS = 10_000;

let client: RecaptchaClient | undefined;

/** A token which proves that the shopper is a person; empty where the captcha is off. */
export async function requestCaptchaToken(action: CaptchaAction): Promise<string> {
  const { isCaptchaEnabled, iosKey, androidKey } = ConfigHelper.getRecaptchaConfig();
  if (!isCaptchaEnabled) return '';
  try {
    const siteKey = PlatformUtils.isIOS() ? iosKey : androidKey;
    client ??= await withTimeout(TIMEOUT_MS, Recaptcha.fetchClient(siteKey));
    return await withTimeout(TIMEOUT_MS, client.execute(action));
  } catch (error) {
    Logger.error(`reCAPTCHA token execution failed for action: ${action}`, messageOf(error));
    throw error;
  }
}
