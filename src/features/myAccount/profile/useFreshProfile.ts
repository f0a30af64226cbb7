import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { pause } from '@/platform/pause';

/**
 * Loads the profile whenever the page gets the focus, because another phone may have changed it. Returns a function
 * that waits until it has loaded.
 */
export function useFreshProfile(): () => Promise<void> {
  const { dispatch, getState, subscribe } = useStore<object>();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  useFocusEffect(
    useCallback(() => {
      const isLoading = UserSelector.getUserProfileLoading(getState());
      if (isSignedIn && !isLoading) dispatch(UserActions.fetchUserProfile());
    }, [isSignedIn, dispatch, getState]),
  );
  return async () => {
    await new Promise<void>((resolve) => {
      const resolveWhenLoaded = () => {
        if (UserSelector.getUserProfileLoading(getState())) return;
        unsubscribe();
        resolve();
      };
      const unsubscribe = subscribe(resolveWhenLoaded);
      resolveWhenLoaded();
    });
    await pause(0);
  };
}
