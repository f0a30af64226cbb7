import { ConfigHelper } from '@/config/ConfigHelper';
import { profileChanges } from '@/features/account/services/profileChanges';
import { isHybris } from '@/root';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { outcomeOf } from '../codeOutcome';
import type { CodeRequest, CodeResult } from './AuthServiceTypes';

/** After the right code, a signed-in shopper's own number is confirmed, even if the profile shows that only later. */
export async function noteConfirmedNumber(
  { mobileNumber, order, giftCard }: CodeRequest,
  check: Promise<CodeResult>,
): Promise<CodeResult> {
  const hasShopperChanged = rememberShopperNow();
  const isOwn = Boolean(shopperNow()) && !order && !giftCard;
  const result = await check;
  if (!isOwn || hasShopperChanged() || outcomeOf(result) !== 'verified') return result;
  const phoneNumber = PhoneNumberUtils.digitsWithIsdCode(mobileNumber);
  profileChanges.note(
    isHybris
      ? { mobileNumber: phoneNumber, isMobileNumberVerificationRequired: false }
      : { phone: { phoneNumber, countryCode: ConfigHelper.isdCode() }, isCustomerVerified: true },
  );
  return result;
}
