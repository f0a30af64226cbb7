import type { CharityApi } from './CharityApi';

/** Only the Hybris shops collect donations. */
export const charity: CharityApi | undefined = undefined as CharityApi | undefined;
