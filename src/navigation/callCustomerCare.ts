import { ConfigHelper } from '@/config/ConfigHelper';
import { addressInDesign } from './links/addressInDesign';
import { openPageLink } from './openLink';
import { openExternalUrl } from './otherApps';

/** Dials the shop's number. Devices that can't call open the contact page. */
export async function callCustomerCare(): Promise<void> {
  if (await openExternalUrl(`tel:${ConfigHelper.getCustomerCarePhoneNumber()}`)) return;
  openPageLink(addressInDesign(ConfigHelper.getContactUsUrl, ConfigHelper.getContactUsRevampUrl));
}
