import type { CharityApi } from './CharityDonation';

/** Only the Hybris shops collect donations. */
export const charity: CharityApi | undefined = undefined as CharityApi | undefined;
