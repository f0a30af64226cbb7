import type { AdUnitProps } from './AdUnitProps';

/** The place of an advertisement. The host has no advertisers' kit yet, and an empty frame would help nobody. */
export const AdUnit = (_: AdUnitProps) => null;
