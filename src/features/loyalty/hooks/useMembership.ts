import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LoyaltyActions } from '../state/LoyaltyActions';
import { LoyaltySelector } from '../state/LoyaltySelector';

/** The shopper's membership. Loads it when it is missing or out of date; if that fails, the profile may know it. */
export function useMembership() {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const record = useSelector(LoyaltySelector.loyalty);
  const loyaltyInProfile = useSelector(LoyaltySelector.loyaltyInProfile);
  const isStale = useSelector(LoyaltySelector.loyaltyShouldRefresh);
  const error = useSelector(LoyaltySelector.loyaltyError);
  /** Stays true until the record has loaded, so that nothing vanishes while it is requested again. */
  const hasFailed = useRef(false);
  hasFailed.current = !record && (hasFailed.current || error !== '');
  const isDue = isSignedIn && (!record || isStale);
  useEffect(() => {
    if (isDue) dispatch(LoyaltyActions.getLoyalty());
  }, [isDue, dispatch]);
  const loyalty = record ?? (hasFailed.current ? loyaltyInProfile : null);
  /** True for guests, and once the record has loaded or failed. */
  const isKnown = !isSignedIn || record !== null || hasFailed.current;
  return { isSignedIn, loyalty, isKnown };
}
