import { AppState, type AppStateStatus, type NativeEventSubscription } from 'react-native';
import { attempt } from '@/features/session/state/attempt';
import { BootUpSystemService } from '../launch/BootUpSystemService';
import { isForeground } from './StateChange';
import { stateSteps } from './stateSteps';

let subscription: NativeEventSubscription | undefined;

/** Follows the app between the foreground and the background. */
export const AppStateService = {
  /** The last state seen: "active", "inactive" or "background". */
  appState: 'inactive' as string,
  isAppActive: true,

  subscribe(): void {
    subscription ??= AppState.addEventListener('change', AppStateService.onHandleAppStateChange);
  },
  unsubscribe(): void {
    subscription?.remove();
    subscription = undefined;
  },
  async onHandleAppStateChange(next: AppStateStatus): Promise<void> {
    // Set before the steps run, since the next change may come while they do.
    const change = { previous: AppStateService.appState, next };
    AppStateService.appState = next;
    if (isForeground(change)) AppStateService.isAppActive = true;
    for (const step of stateSteps)
      await attempt('A step after a change of the app state', () => step(change));
    if (isForeground(change)) await BootUpSystemService.checkStatus();
  },
};
