import { askPhone } from './browser/askPhone';

/** The phone's own question for stars. The sandbox panel says what comes of it. */
export const AppReview = {
  ask: async (_appleAppId: string): Promise<boolean> => (await askPhone('rating')) === 'are given',
};
