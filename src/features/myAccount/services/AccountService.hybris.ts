import { isWrongPassword } from '@/api/isWrongPassword';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserRepository } from '@/features/session/services/UserRepository';
import { requestProfile } from '@/features/session/state/profileLoading';
import { LocaleService } from '@/i18n/LocaleService';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { ProfileChange } from './ProfileChange';

/** The shopper's own record and password at the Hybris back end. */
export const AccountService = {
  genders: { male: 'MALE', female: 'FEMALE' },

  async save({ mobileNumber, dateOfBirthDay, dateOfBirthMonth, ...names }: ProfileChange): Promise<unknown> {
    const { isRegionGCC, isdCode } = LocaleService.current();
    const data = {
      appId: ConfigHelper.getAppId(),
      ...names,
      ...(isRegionGCC && {
        ...(dateOfBirthDay && dateOfBirthMonth && { dateOfBirthDay, dateOfBirthMonth }),
        isLoyaltyUpdateEnabled: ConfigHelper.shouldEnableProfileLoyaltyChanges(),
      }),
      ...(mobileNumber && { mobileNumber: PhoneNumberUtils.addIsdCodeTo(mobileNumber, isdCode) }),
    };
    return UserRepository.updateProfile({ data });
  },

  /** The back end names the fields itself. */
  refusedField: (_error: unknown): 'mobileNumber' | undefined => undefined,

  /** The change itself renews an expired token. */
  checkSession: async (): Promise<void> => {},
  changePassword: (old: string, next: string): Promise<unknown> =>
    UserRepository.changePassword({ data: { appId: ConfigHelper.getAppId(), old, new: next } }),
  isWrongPassword,

  /** Tells whether the account can be deleted now: open orders prevent it. */
  async deletionStatus() {
    const { profile } = await requestProfile();
    return { mayDelete: profile.isAccountOkToDelete, isUnderWay: profile.isAccountDeletionInProgress };
  },
};
