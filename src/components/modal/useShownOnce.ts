import { useEffect, useState } from 'react';
import { LocalStorage } from '@/storage/LocalStorage';
import { useInFront } from '../base/useIsVisible';

/**
 * True for some seconds, and only once in the life of the app: for hints. Waits until the screen is in front. `hide` ends
 * it earlier.
 */
export function useShownOnce(
  key: string,
  isWanted = true,
  time = 5000,
): [isShown: boolean, hide: () => void] {
  const [isShown, setShown] = useState(false);
  const isOn = useInFront() && isWanted;
  useEffect(() => {
    if (!isOn) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOpen = true;
    const show = async () => {
      if ((await LocalStorage.get(key)) || !isOpen) return;
      setShown(true);
      timer = setTimeout(() => setShown(false), time);
      await LocalStorage.set(key, true);
    };
    show();
    return () => {
      isOpen = false;
      clearTimeout(timer);
      setShown(false);
    };
  }, [key, isOn, time]);
  return [isShown, () => setShown(false)];
}
