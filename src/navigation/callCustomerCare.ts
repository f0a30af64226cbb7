import { ConfigHelper } from '@/config/ConfigHelper';
import { addressInDesign } from './links/addressInDesign';
import { navigateToUrl } from './openLink';
import { openExternalUrl } from './otherApps';

/** Dials the shop's number. Devices that can't call open the contact page. */
export async function callCustomerCare(): Promise<void> {
  if (await openExternalUrl(`tel:${ConfigHelper.getCustomerCarePhoneNumber()}`)) return;
  navigateToUrl(addressInDesign(ConfigHelper.getContactUsUrl, ConfigHelper.getContactUsRevampUrl));
}
