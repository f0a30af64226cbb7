import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';

export const HybrisUtils = {
  /**
   * What a shopper reads for a back end's message: the text of the error table, else the message itself. An
   * empty one gives the general apology. A text that the table leaves empty stays so: the caller has a better.
   */
  apiErrorMessage(code = ''): string {
    if (Object.hasOwn(ConfigHelper.getApiErrorMessages(), code))
      return ConfigHelper.getApiErrorMessagesByError(code);
    return code || I18nService.t('checkOut:oops');
  },
};
