import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { UserSelector } from '@/features/session/state/UserSelector';

/** Pages differ for members and guests, so an open one loads again when its reader signs in or out. */
export function useSignInChange(reload: () => void): void {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const reader = useRef(isSignedIn);
  useEffect(() => {
    if (reader.current !== isSignedIn) reload();
    reader.current = isSignedIn;
  }, [isSignedIn, reload]);
}
