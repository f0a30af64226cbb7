import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { AuthFailure } from '@/features/session/broadleaf/AuthError';
import { BLAuthFlowApi } from '@/features/session/broadleaf/BLAuthFlowApi';
import { customerId } from '@/features/session/broadleaf/customerId';
import { customerRecord } from '@/features/session/broadleaf/customerRecord';
import { SessionService } from '@/features/session/services/SessionService';
import { requestProfile } from '@/features/session/state/profileLoading';
import { copyWith } from '@/models/model';
import { flagOf } from '@/utils/flagOf';
import type { ProfileChange } from './ProfileChange';

/** The shopper's own record at the customer service, and the password at the authorisation server. */
export const AccountService = {
  genders: { male: 'Male', female: 'Female' },

  async save({ mobileNumber, ...change }: ProfileChange): Promise<unknown> {
    // The whole record is sent: another phone may have chosen another store or card since.
    const { loginResponse: login, profile } = await requestProfile();
    const data = {
      ...customerRecord(login, copyWith(profile, change), mobileNumber),
      ...(profile.isNumberConfirmed && { isCustomerVerified: true }),
      // A new number has to be confirmed again.
      ...(mobileNumber && { mobileNumber, isCustomerVerified: false }),
    };
    return BLCustomerRepository.updateCustomerForMyAccount(data);
  },

  /** The service names the refused value, not its field. */
  refusedField(error: unknown): 'mobileNumber' | undefined {
    const { details } = error as { details?: { original?: { type?: string } } };
    return details?.original?.type === 'PHONE_INVALID' ? 'mobileNumber' : undefined;
  },

  /** A server that has ended its session refuses the right password, too. */
  checkSession: (): Promise<void> => SessionService.renewOrEndSession(),
  changePassword: BLAuthFlowApi.changePassword,
  /** The new password was checked here, and the session lives, so the old one must be wrong. */
  isWrongPassword: (error: unknown): boolean => error instanceof AuthFailure && error.reason === 'NotOk',

  /** Tells whether the account can be deleted now: open orders prevent it. */
  async deletionStatus() {
    const answer = await BLCustomerRepository.fetchAccountDeletionStatus(customerId());
    return {
      mayDelete: flagOf(answer.isAccountOkToDelete),
      isUnderWay: flagOf(answer.isAccountDeletionInProgress),
    };
  },
};
