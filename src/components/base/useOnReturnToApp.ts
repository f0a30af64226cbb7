import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs when the shopper comes back to the app, say from the phone's settings, unless the absence was shorter. */
export function useOnReturnToApp(run: () => void, leastAbsence = 0): void {
  const latest = useEffectEvent(run);
  useEffect(() => {
    let leftAt = AppState.currentState === 'active' ? undefined : Date.now();
    const subscription = AppState.addEventListener('change', (next) => {
      if (next !== 'active') {
        leftAt ??= Date.now();
        return;
      }
      const isBack = leftAt !== undefined && Date.now() - leftAt >= leastAbsence;
      leftAt = undefined;
      if (isBack) latest();
    });
    return () => subscription.remove();
  }, [leastAbsence]);
}
