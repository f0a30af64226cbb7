import type { CharityApi } from './CharityDonation';

/** Only the other root's shops collect donations. */
export const charity: CharityApi | undefined = undefined as CharityApi | undefined;
