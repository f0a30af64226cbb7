import { askSandbox } from './browser/askSandbox';

/** The phone's prompt for a rating. The sandbox panel decides the answer. */
export const AppReview = {
  ask: async (_appleAppId: string): Promise<boolean> => (await askSandbox('rating')) === 'are given',
};
