import type { ListingRailProps } from './ListingRailProps';

/** Only the Hybris shops recommend products above a listing. */
export const ListingRail = (_: ListingRailProps) => null;
