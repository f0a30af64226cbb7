/** What content pages ask of features that are still to come, each at one place. */
export const neighbours = {
  /** Starts the personalisation service's own question about the home page. */
  personaliseHome: async (_department: string): Promise<void> => {},
  /** The phone's own questions at the first visit: about the app, and about tracking. */
  askForReview: async (): Promise<void> => {},
  askForTracking: async (): Promise<void> => {},
};
