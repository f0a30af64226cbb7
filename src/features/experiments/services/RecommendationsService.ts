import type { Engine } from './Engine';
import { engineOfRegion } from './engineOfRegion';
import { MonetateService } from './MonetateService';

let didInitialize = false;
let engine: Engine = MonetateService;

/** Holds the recommendation engine, so that callers need not know which one it is. */
export const RecommendationsService = {
  get engine(): Engine {
    return engine;
  },
  /** Part of the start: guests' product calls need the engine's user id. */
  async initializeEngine(): Promise<void> {
    engine = await engineOfRegion();
    didInitialize = true;
    await engine.getUserId();
  },
  trackMonetateABTest(eventName: string): void {
    if (didInitialize) engine.sendABTestingEvent(eventName);
  },
  trackCheckoutClickEvent(): void {
    if (didInitialize) engine.sendCheckoutClickEvent();
  },
};
