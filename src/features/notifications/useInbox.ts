import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { NotificationSelector } from '@/features/inbox/state/NotificationSelector';
import { NotificationsActions } from '@/features/inbox/state/NotificationsActions';
import type { LookUp } from '@/features/loyalty/services/LoyaltyServiceTypes';
import { lookUpOwnNumber } from '@/features/loyalty/services/offerMembership';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { AccountEnquiryStatus } from '@/models/Loyalty';
import { rememberShopperNow } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import { useMessagesMayCome } from './useMessagesMayCome';

/** The shopper's messages and the suggestions beside them, reloaded whenever the page comes forward. */
export function useInbox() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const hasProfile = useSelector(UserSelector.getUserProfile) !== null;
  const messages = useSelector(NotificationSelector.getNotificationsState);
  const error = useSelector((state: RootState) =>
    (hasProfile ? NotificationSelector.getNotificationErrorState : UserSelector.getUserProfileError)(state),
  );
  const isAllowed = useMessagesMayCome();
  const [foundMembership, setFoundMembership] = useState<LookUp>();
  const isMember = useSelector(LoyaltySelector.loyalty)?.isLinkedToUser;

  /** The kits need the profile to know whose messages to load. It may come after the page, or not at all. */
  const load = useCallback(() => {
    if (hasProfile) {
      dispatch(NotificationsActions.getNotifications());
      dispatch(NotificationsActions.getNotificationsCount());
    } else dispatch(UserActions.fetchUserProfile());
  }, [dispatch, hasProfile]);

  useFocusEffect(
    useCallback(() => {
      setFoundMembership(undefined);
      if (!hasProfile) return;
      load();
      const hasShopperChanged = rememberShopperNow();
      lookUpOwnNumber().then(
        (response) => !hasShopperChanged() && setFoundMembership(response),
        (error) => Logger.info('Looking up the membership failed', error),
      );
    }, [hasProfile, load]),
  );

  return {
    isSignedIn,
    messages,
    /** Messages that were loaded before stay readable. The kits' reasons are for the log only. */
    error: !messages && error ? t('checkOut:oops') : null,
    isAllowed,
    /** The look-up may find a membership that was linked a moment ago. */
    unlinkedMembership:
      !isMember && foundMembership?.accountEnquiryResult === AccountEnquiryStatus.UnLinkedAccount
        ? foundMembership
        : undefined,
    load,
  };
}
