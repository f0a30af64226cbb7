import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { UserSelector } from '@/features/session/state/UserSelector';
import { joinMemory } from '../services/joinMemory';

/** True when the shopper has said that the membership found for the number is somebody else's, and the way to say so. */
export function useNotMine(): [isNotMine: boolean, refuse: () => void] {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const [isNotMine, setNotMine] = useState(false);
  // A page may stay open when another shopper signs in.
  useEffect(() => {
    if (isSignedIn) joinMemory.isNotMine().then(setNotMine);
  }, [isSignedIn]);
  const refuse = () => {
    setNotMine(true);
    joinMemory.setNotMine();
  };
  return [isNotMine, refuse];
}
