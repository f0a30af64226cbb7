import { BackButton } from '@/platform/BackButton';
import { Logger } from '@/utils/Logger';
import { BackExitHandler } from './hybris/BackExitHandler';
import { forgetOpenVisit } from './stateSteps';

/** Called once at each start, before there is a screen. Returns a function that ends it. */
export function listenForBackExit(): () => void {
  forgetOpenVisit().catch((error) => Logger.info('The last visit could not be closed', error));
  // Gets the presses that no screen has handled.
  return BackButton.subscribe(() => {
    BackExitHandler.onBackExit();
    return true;
  });
}
