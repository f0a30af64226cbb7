import type { SessionSteps } from '@/features/session/sessionSteps';
import { areaStorage } from '../services/areaStorage';
import { areaChoice } from './areaChoice';

/** The account's area counts on all of the shopper's devices. It stays after signing out. */
export const areaSessionSteps: SessionSteps = {
  withProfile: areaChoice.applyAccountArea,
  atSessionEnd: areaStorage.forgetAddress,
};
