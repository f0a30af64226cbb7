import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs when the shopper comes back to the app, say from the phone's settings. */
export function useOnReturnToApp(run: () => void): void {
  const latest = useEffectEvent(run);
  useEffect(() => {
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      const isBack = next === 'active' && previous !== 'active';
      previous = next;
      if (isBack) latest();
    });
    return () => subscription.remove();
  }, []);
}
