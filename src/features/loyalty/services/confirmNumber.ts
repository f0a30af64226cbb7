import { OtpOriginSource } from '@/features/session/AuthConstants';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { NumberParams } from '@/features/signIn/screens/useConfirmNumberScreen';
import type { Mover } from '@/navigation/mover';
import { getState } from '@/store/getState';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';

const currentProfile = () => UserSelector.getUserProfile(getState());

/** The account's number with its dialling code; empty where it has none. */
export function internationalNumber(): string {
  const number = currentProfile()?.mobileNumber ?? '';
  return number && PhoneNumberUtils.addIsdCodeTo(number);
}

/** The loyalty programme accepts confirmed numbers only. */
export const isNumberConfirmed = (): boolean => currentProfile()?.isNumberConfirmed ?? false;

/** Opens the page that confirms a number by a code. Resolves once that page has closed, with the result. */
export async function confirmNumber(
  navigation: Pick<Mover, 'navigate'>,
  number = internationalNumber(),
): Promise<boolean> {
  const isConfirmed = await new Promise<boolean>((resolve) => {
    let hasConfirmed = false;
    const params: NumberParams = {
      mobileNumber: PhoneNumberUtils.removeIsdCodeFrom(number),
      viewMode: number ? 'VERIFY_MOBILE' : 'CONFIRM_MOBILE',
      otpOriginSource: OtpOriginSource.OTHER,
      mobileVerifiedCallback() {
        hasConfirmed = true;
      },
      onOutcome: () => resolve(hasConfirmed),
    };
    navigation.navigate('authStack', { screen: 'confirmMobileNumber', params });
  });
  if (isConfirmed) await AuthService.reloadProfile();
  return isConfirmed;
}
