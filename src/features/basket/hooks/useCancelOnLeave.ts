import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

/**
 * Remembers whether the shopper still wants the task that began on this screen. Leaving the screen ends it, unless
 * the task itself opened another one, such as the sign-in.
 */
export function useCancelOnLeave() {
  const isActive = useRef(false);
  const isAway = useRef(false);
  useFocusEffect(
    useCallback(
      () => () => {
        if (!isAway.current) isActive.current = false;
      },
      [],
    ),
  );
  const [task] = useState(() => ({
    begin() {
      isActive.current = true;
      isAway.current = false;
    },
    isActive: () => isActive.current,
    async waitForScreen<Outcome>(openScreen: () => Promise<Outcome>): Promise<Outcome> {
      isAway.current = true;
      const outcome = await openScreen();
      isAway.current = false;
      return outcome;
    },
  }));
  return task;
}
