import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { UserSelector } from '@/features/session/state/UserSelector';
import { joinMemory } from '../services/joinMemory';

/** Whether the shopper has said that the found membership is somebody else's, and a function to say so. */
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
