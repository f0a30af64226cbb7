import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';

/** Loads the profile whenever the page gets the focus, because another phone may have changed it. */
export function useProfileReload(): void {
  const { dispatch, getState } = useStore<object>();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  useFocusEffect(
    useCallback(() => {
      const isLoading = UserSelector.getUserProfileLoading(getState());
      if (isSignedIn && !isLoading) dispatch(UserActions.fetchUserProfile());
    }, [isSignedIn, dispatch, getState]),
  );
}
