import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Runs once, when the screen is in front for the first time. Tabs are also drawn behind others, as after a sign-out. */
export function useOpened(onOpened: () => void): void {
  const wasOpened = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (!wasOpened.current) onOpened();
      wasOpened.current = true;
    }, [onOpened]),
  );
}
