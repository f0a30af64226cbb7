import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { transformBLToProfile } from '@/features/account/broadleaf/customerRecords';
import type { Profile } from '@/features/account/models/Profile';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { I18nService } from '@/i18n/I18nService';
import { getState } from '@/store/getState';
import { readName } from '@/utils/readName';
import type { LoginResponse } from '../models/LoginResponse';
import { runSteps } from '../sessionSteps';
import { UserSelector } from './UserSelector';

type Steps = Generator<unknown, void, never>;

export interface ProfileResponse {
  profile: Profile;
  loginResponse: LoginResponse;
  selectedDeliveryArea: string;
  /** Time of the request. A delivery area that was chosen later is newer than the response. */
  requestedAt: number;
}

/** What the service has for accounts that were made without a name. */
const DUMMY_NAME = 'dummyFirstName lastName';

/** Leaves the name empty, so that forms ask for it. */
const removeDummyName = <Customer extends object>(customer: Customer): Customer =>
  ConfigHelper.isDummyNameEnabled() && readName(customer).fullName === DUMMY_NAME
    ? {
        ...customer,
        firstName: '',
        lastName: '',
        fullName: '',
        friendlyName: I18nService.t('common:dummyFirstName'),
      }
    : customer;

export async function requestProfile(): Promise<ProfileResponse> {
  const loginResponse = UserSelector.getLoginResponse(getState());
  if (!loginResponse) throw new Error('Nobody has signed in');
  const { customer_id: customerId, signInType } = loginResponse;
  const requestedAt = Date.now();
  const customer = await BLCustomerRepository.getCustomer(customerId);
  // An answer without it takes no paid membership away, which the shopper would buy again.
  const crestleEndDate = UserSelector.getUserProfile(getState())?.crestleEndDate;
  const profile = transformBLToProfile(removeDummyName({ crestleEndDate, ...customer }), signInType);
  const selectedDeliveryArea = String(customer.selectedDeliveryArea ?? '');
  return { profile, loginResponse, selectedDeliveryArea, requestedAt };
}

export function* runProfileSteps(response: ProfileResponse, isFromSignIn: boolean): Steps {
  const { profile, loginResponse, selectedDeliveryArea, requestedAt } = response;
  if (isFromSignIn) AnalyticsServiceHelper.trackSignIn({ profile, loginResponse, type: 'email' });
  if (loginResponse.customer_id) AnalyticsServiceHelper.trackUserID({ value: loginResponse.customer_id });
  AnalyticsServiceHelper.trackUserProfileInfo({ profile, isFromSignIn });
  yield runSteps('withProfile', (step) => step(selectedDeliveryArea, requestedAt));
}
