import { MonetateService } from './MonetateService';

let didInitialize = false;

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
  trackMonetateABTest(event: { eventName: string }): void {
    if (didInitialize) MonetateService.sendABTestingEvent(event);
  },
  trackPaymentCTCClickEvent(): void {
    if (didInitialize) MonetateService.sendCTCClickEvent();
  },
};
