import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ANONYMOUS } from '@/features/session/AuthConstants';
import { SessionService } from '@/features/session/services/SessionService';

/** Identifies the shopper; guests by the recommendation engine's id of this phone. */
export async function shopperIdParams(): Promise<{ userId?: string; deviceId?: string }> {
  const userId = await SessionService.getUserId();
  return userId === ANONYMOUS ? { deviceId: await RecommendationsService.engine.getUserId() } : { userId };
}
