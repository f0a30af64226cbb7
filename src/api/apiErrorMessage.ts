import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';

/**
 * The text for a back end's message: that of the error table, else the message itself, else a general apology. A text
 * that the table leaves empty stays empty, because the caller has a better one.
 */
export function apiErrorMessage(code = ''): string {
  if (Object.hasOwn(ConfigHelper.getApiErrorMessages(), code))
    return ConfigHelper.getApiErrorMessagesByError(code);
  return code || I18nService.t('checkOut:oops');
}
