import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** Over the form, which keeps what has been typed. */
export const openTerms = (navigation: AppNavigation): void =>
  navigation.push('commonWebView', {
    navigationUrl: ConfigHelper.getTermsAndConditionsUrl(),
    data: { title: I18nService.t('common:termsAndConditions') },
  });
