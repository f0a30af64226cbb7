import { Linking } from 'react-native';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';

/** The app's own page in the phone's store. */
export const AppStoreUtils = {
  /** Opens the store's page; with `isForReview` its page for reviews, if there is one. */
  async openAppStore(isForReview = false): Promise<void> {
    const { appStoreLink, playStoreLink } = ConfigHelper;
    const review = isForReview ? '?action=write-review' : '';
    await AppStoreUtils.openLinkURL(PlatformUtils.isIOS() ? appStoreLink + review : playStoreLink);
  },
  async openLinkURL(url: string): Promise<void> {
    try {
      await Linking.openURL(url);
    } catch {
      AlertHelper.showAlert('', I18nService.t('common:genericError'));
    }
  },
};
