import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LoyaltyActions } from '../state/LoyaltyActions';
import { LoyaltySelector } from '../state/LoyaltySelector';

/** The shopper's membership, asked for where nobody has yet. */
export function useMembership() {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const loyalty = useSelector(LoyaltySelector.loyalty);
  const isMissing = isSignedIn && !loyalty;
  useEffect(() => {
    if (isMissing) dispatch(LoyaltyActions.getLoyalty());
  }, [isMissing, dispatch]);
  return { isSignedIn, loyalty };
}
