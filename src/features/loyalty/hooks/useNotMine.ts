import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { UserSelector } from '@/features/session/state/UserSelector';
import { joinMemory } from '../services/joinMemory';

/** Whether the shopper has said that the found membership is somebody else's, and a function to say so. */
export function useNotMine(): [isNotMine: boolean, refuse: () => void] {
  const number = useSelector(UserSelector.getUserMobileNumber);
  const [isNotMine, setNotMine] = useState(false);
  // A page may stay open when the shopper changes. Another number also has another membership.
  useEffect(() => {
    if (number) joinMemory.isNotMine().then(setNotMine);
  }, [number]);
  const refuse = () => {
    setNotMine(true);
    joinMemory.setNotMine();
  };
  return [isNotMine, refuse];
}
