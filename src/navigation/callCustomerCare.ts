import { ConfigHelper } from '@/config/ConfigHelper';
import { addressInLook } from './links/addressInLook';
import { openPageLink } from './openLink';
import { openExternalUrl } from './otherApps';

/** Dials the shop's number. Devices that can't call open the contact page. */
export async function callCustomerCare(): Promise<void> {
  if (await openExternalUrl(`tel:${ConfigHelper.getCustomerCarePhoneNumber()}`)) return;
  openPageLink(addressInLook(ConfigHelper.getContactUsUrl, ConfigHelper.getContactUsRevampUrl));
}
