import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** Opens above the form, which keeps the typed text. */
export const openTerms = (navigation: AppNavigation): void =>
  navigation.push('commonWebView', {
    navigationUrl: ConfigHelper.getTermsAndConditionsUrl(),
    data: { title: I18nService.t('common:termsAndConditions') },
  });
