import { startSession } from '@/features/session/services/startSession';
import { sessionSteps } from '@/features/session/sessionSteps';
import { stepsOfFeatures } from './stepsOfFeatures';

export function connectFeatures(): void {
  startSession();
  sessionSteps.provide(stepsOfFeatures);
}
