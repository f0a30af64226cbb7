import type { SessionSteps } from '@/features/session/sessionSteps';
import { areaChoice } from './areaChoice';
import { areaStorage } from './services/areaStorage';

/** The account's area counts on all of the shopper's devices. It stays after signing out. */
export const areaOfSession: SessionSteps = {
  withProfile: areaChoice.follow,
  atSignOut: areaStorage.forgetAddress,
};
