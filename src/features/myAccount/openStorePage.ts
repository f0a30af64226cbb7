import { Linking } from 'react-native';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';

/** The app's page in the phone's shop, where it can be rated. */
export async function openStorePage(): Promise<void> {
  const { appStoreLink, playStoreLink } = ConfigHelper;
  try {
    await Linking.openURL(PlatformUtils.isIOS() ? `${appStoreLink}?action=write-review` : playStoreLink);
  } catch {
    AlertHelper.showAlert('', I18nService.t('common:genericError'));
  }
}
