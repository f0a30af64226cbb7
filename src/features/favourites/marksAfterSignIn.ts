import type { SessionSteps } from '@/features/session/sessionSteps';
import { rememberShopperNow } from '@/store/shopperNow';
import { untilDone } from '@/store/untilDone';

/** Loads the shopper's favourites after the sign-in. The code is fetched only then, because guests don't need it. */
export const marksAfterSignIn: SessionSteps['afterSignIn'] = () => {
  const hasShopperChanged = rememberShopperNow();
  untilDone(
    'Loading the lists',
    async () => (await import('./services/listCore')).listCore.loadMarks(),
    () => !hasShopperChanged(),
  );
};
