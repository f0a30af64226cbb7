import { ConfigHelper } from '@/config/ConfigHelper';
import { COUNTRY_FACTS } from '@/config/countries';
import type { Profile } from '@/features/account/models/Profile';
import type { Address } from '@/models/Address';
import type { ChatUser } from '@/platform/LiveChatTypes';

/** The shopper for customer care. On an order's page, its recipient is whom they ask about. */
export const buildChatUser = (profile?: Profile | null, recipient?: Address): ChatUser => ({
  firstName: profile?.firstName || recipient?.firstName || '',
  lastName: profile?.lastName ?? '',
  email: profile?.email || recipient?.emailAddress || '',
  phone: (recipient ? recipient.phoneNumber : profile?.mobileNumber) ?? '',
  phoneCountryCode: ConfigHelper.isdCode(),
  language: ConfigHelper.getLanguage(),
  territory: COUNTRY_FACTS[ConfigHelper.getCountryCode()].name.en,
});
