import { BackButton } from '@/platform/BackButton';
import { BackExitHandler } from './hybris/BackExitHandler';
import { beginFirstVisit } from './stateSteps';

/** Called once at each start, before there is a screen. Returns a function that ends it. */
export function listenForBackExit(): () => void {
  beginFirstVisit();
  // Gets the presses that no screen has handled.
  return BackButton.subscribe(() => {
    BackExitHandler.onBackExit();
    return true;
  });
}
