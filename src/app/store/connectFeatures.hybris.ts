import { sessionSteps } from '@/features/session/sessionSteps';
import { stepsOfFeatures } from './stepsOfFeatures';

export function connectFeatures(): void {
  sessionSteps.provide(stepsOfFeatures);
}
