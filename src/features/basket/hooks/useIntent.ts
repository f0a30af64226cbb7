import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

/**
 * What the shopper has set out to do from this screen. Whoever leaves it meanwhile has thought better of it, unless the
 * way itself leads elsewhere for a while.
 */
export function useIntent() {
  const isHeld = useRef(false);
  const isAway = useRef(false);
  useFocusEffect(
    useCallback(
      () => () => {
        if (!isAway.current) isHeld.current = false;
      },
      [],
    ),
  );
  const [intent] = useState(() => ({
    begin() {
      isHeld.current = true;
      isAway.current = false;
    },
    isHeld: () => isHeld.current,
    /** Waits for a screen that belongs to the way. */
    async through<Outcome>(visit: () => Promise<Outcome>): Promise<Outcome> {
      isAway.current = true;
      const outcome = await visit();
      isAway.current = false;
      return outcome;
    },
  }));
  return intent;
}
