import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { LoyaltyService } from '@/features/loyalty/services/LoyaltyService';
import type { OrderRefundDestinationDetails } from '@/features/orders/returns/RefundDestination';
import { UserSelector } from '@/features/session/state/UserSelector';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { needsLookUp } from './walletRules';

/** Milliseconds to wait. The refund options decide alone afterwards. */
const TIMEOUT_MS = 5000;

/** Looks up the membership of the shopper's number, where refunds to the wallet depend on it. */
export function useWalletLookUp(details?: OrderRefundDestinationDetails) {
  const number = useSelector(UserSelector.getUserMobileNumber);
  const [lookUpResult, setLookUpResult] = useState<string>();
  const isNeeded = details !== undefined && needsLookUp(details.loyaltyStatus, details.ovantiUser);
  const isPossible = isNeeded && number !== '';
  useEffect(() => {
    if (!isPossible) return;
    let isAwaited = true;
    const settle = (result = '') => {
      if (isAwaited) setLookUpResult(result);
      isAwaited = false;
    };
    const timer = setTimeout(settle, TIMEOUT_MS);
    const fullNumber = PhoneNumberUtils.addIsdCodeTo(number);
    LoyaltyService.lookUp(fullNumber).then(
      (answer) => settle(answer?.accountEnquiryResult),
      () => settle(),
    );
    return () => {
      isAwaited = false;
      clearTimeout(timer);
    };
  }, [isPossible, number]);
  return {
    lookUpResult: isPossible ? lookUpResult : undefined,
    isLooking: isPossible && lookUpResult === undefined,
    /** Without a number there is nothing to look up. */
    isSettled: details !== undefined && (!isNeeded || (isPossible && lookUpResult !== undefined)),
  };
}
