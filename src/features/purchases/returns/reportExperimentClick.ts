import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import type { ClickEvents } from '@/features/experiments/vocabulary';
import { isHybris } from '@/root';

/** Reports a press that an experiment measures to the personalisation engine. */
export function reportExperimentClick(eventName: keyof typeof ClickEvents): void {
  if (isHybris) RecommendationsService.trackMonetateABTest(eventName);
}
