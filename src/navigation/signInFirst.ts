import type { LoginOrigin } from '@/features/session/AuthConstants';
import type { AuthOutcome } from '@/features/signIn/finishAuthJourney';
import { NavigationService } from './NavigationService';
import { RouteNames } from './RouteNames';

/** Opens the sign-in over the present screen. Resolves once the shopper is done with it, whichever way. */
export const signInFirst = (origin: LoginOrigin, more: object = {}): Promise<AuthOutcome> =>
  new Promise((onOutcome) => {
    const params = { ...more, loginOriginSource: origin, onOutcome };
    NavigationService.navigationToScreen(RouteNames.authStack, { screen: RouteNames.signIn, params });
  });
