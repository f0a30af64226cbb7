import { ConfigHelper } from '@/config/ConfigHelper';
import { addressInLook } from './links/addressInLook';
import { navigateToUrl } from './openLink';
import { openExternalUrl } from './otherApps';

/** Dials the shop's number. Devices that can't call open the contact page. */
export async function callCustomerCare(): Promise<void> {
  if (await openExternalUrl(`tel:${ConfigHelper.getCustomerCarePhoneNumber()}`)) return;
  navigateToUrl(addressInLook(ConfigHelper.getContactUsUrl, ConfigHelper.getContactUsRevampUrl));
}
