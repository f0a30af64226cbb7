import type { LoginOrigin } from '@/features/session/AuthConstants';
import type { AuthOutcome, AuthParams } from '@/features/signIn/finishAuthJourney';
import type { Mover } from './mover';
import { NavigationService } from './NavigationService';

/** Opens the sign-in over the present screen. Resolves once it has closed, with any result. */
export const signInFirst = (
  origin: LoginOrigin,
  more: AuthParams = {},
  { navigate }: Pick<Mover, 'navigate'> = { navigate: NavigationService.navigationToScreen },
): Promise<AuthOutcome> =>
  new Promise((onOutcome) => {
    const params = { ...more, loginOriginSource: origin, onOutcome };
    navigate('authStack', { screen: 'signIn', params });
  });
