import { Logger } from '@/utils/Logger';
import { MonetateService } from './MonetateService';

let didInitialize = false;

/** Nobody waits for a record, and a lost one is no harm. */
function record(send: () => Promise<unknown>): void {
  if (didInitialize) send().catch((error) => Logger.warn('The engine was not told', error));
}

/** Holds the recommendation engine, so that nobody else need know which one serves the shopper. */
export const RecommendationsService = {
  get engine(): typeof MonetateService {
    return MonetateService;
  },
  get didInitialize(): boolean {
    return didInitialize;
  },
  /** Part of the start: guests' product calls need the engine's user id. */
  async initializeEngine(): Promise<void> {
    MonetateService.initialize();
    didInitialize = true;
    await MonetateService.getUserId();
  },
  trackMonetateABTest: (event: { eventName: string }): void =>
    record(() => MonetateService.sendABTestingEvent(event)),
  trackPaymentCTCClickEvent: (): void => record(() => MonetateService.sendCTCClickEvent()),
};
