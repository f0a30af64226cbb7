import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';

/**
 * The configured text for a back end's message, else the message itself, else a general apology. A text that is
 * configured as empty stays empty, because the caller has a better one.
 */
export function apiErrorMessage(code = ''): string {
  if (Object.hasOwn(ConfigHelper.getApiErrorMessages(), code))
    return ConfigHelper.getApiErrorMessagesByError(code);
  return code || I18nService.t('checkOut:oops');
}
