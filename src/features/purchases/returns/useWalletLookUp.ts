import { useSelector } from 'react-redux';
import { LoyaltyService } from '@/features/loyalty/services/LoyaltyService';
import type { OrderRefundDestinationDetails } from '@/features/orders/returns/RefundDestination';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useOptionalData } from '@/store/useOptionalData';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { withTimeout } from '@/utils/withTimeout';
import { needsLookUp } from './walletRules';

/** Milliseconds to wait. The refund options decide alone afterwards. */
const TIMEOUT_MS = 5000;

/** Never fails, because a late result would change the options while the shopper chooses. */
async function lookUpMembership(number: string): Promise<string> {
  const request = LoyaltyService.lookUp(PhoneNumberUtils.addIsdCodeTo(number));
  const response = await withTimeout(TIMEOUT_MS, request).catch(() => undefined);
  return response?.accountEnquiryResult ?? '';
}

/** Looks up the membership of the shopper's number, where refunds to the wallet depend on it. */
export function useWalletLookUp(details?: OrderRefundDestinationDetails) {
  const number = useSelector(UserSelector.getUserMobileNumber);
  const isNeeded = details !== undefined && needsLookUp(details.loyaltyStatus, details.ovantiUser);
  const isPossible = isNeeded && number !== '';
  const lookUpResult = useOptionalData(lookUpMembership, isPossible ? number : '');
  return {
    lookUpResult,
    isLookingUp: isPossible && lookUpResult === undefined,
    /** Without a number there is nothing to look up. */
    isSettled: details !== undefined && (!isNeeded || (isPossible && lookUpResult !== undefined)),
  };
}
