import { getEngineUserId } from '@/features/experiments/services/engineUserId';

/** What listings ask of features that are still to come, each at one place. */
export const neighbours = {
  /** Tells the retail-media network of a press on a sponsored product. Nobody waits for it. */
  reportSponsoredClick: (_url: string): void => {},
  /** Under which analytics knows a shopper who may be a guest. */
  getUniqueUserId: (): Promise<string> => getEngineUserId(),
  /** Asks a shopper who has looked around for a while whether the app may send notifications. */
  offerNotifications: async (): Promise<void> => {},
};
