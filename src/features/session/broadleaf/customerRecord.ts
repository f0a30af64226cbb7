import { removeEmptyValues } from '@/api/removeEmptyValues';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Profile } from '@/features/account/models/Profile';
import { LocaleService } from '@/i18n/LocaleService';
import type { LoginResponse } from '../models/LoginResponse';

/**
 * The customer service's record for saving a shopper. The service keeps the values of missing keys, also of a missing
 * number.
 */
export function customerRecord(login: LoginResponse, profile: Profile, mobileNumber = '') {
  const { firstName, lastName } = profile;
  const isdCode = LocaleService.current().phoneExtension;
  const facts = {
    firstName,
    lastName,
    fullName: `${firstName} ${lastName}`.trim(),
    gender: profile.gender,
    dateOfBirthDay: profile.dateOfBirthDay,
    dateOfBirthMonth: profile.dateOfBirthMonth,
    defaultPaymentAccountId: profile.defaultPaymentAccountId,
    crestleEndDate: profile.crestleEndDate,
    attributes: {
      user_id: login.user_id,
      isdCode: mobileNumber ? isdCode : profile.isdCode || isdCode,
      default_inventory_location_id: profile.defaultCNCStoreCode,
    },
  };
  return {
    // Empty ones might erase what the service hasn't named, such as a membership that was bought meanwhile.
    ...removeEmptyValues(facts, (value) => value === ''),
    active: true,
    locked: false,
    accessToken: login.access_token,
    id: login.customer_id,
    // The address may have been changed since the sign-in.
    username: profile.displayUid || login.user_name,
    email: profile.email || login.email_address,
    contextState: {
      mutable: true,
      archived: false,
      fieldChanges: [],
      level: null,
      catalog: null,
      sandbox: null,
      application: null,
      tenant: login.tenant_id,
      customerContextId: ConfigHelper.getCustomerContextId(),
      baseCatalogId: null,
      overrideCatalogId: null,
      sandboxChangeType: null,
    },
    ...(mobileNumber && {
      phone: { extension: '', countryCode: isdCode, phoneNumber: `${isdCode}${mobileNumber}` },
    }),
  };
}
