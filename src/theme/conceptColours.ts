import { currentThemeId } from '@/config/conceptThemes';
import { BuildConfig } from '@/platform/BuildConfig';
import { colourSets } from './colours';

/** What tells the screens of one concept from another's. */
export interface ConceptColours {
  /** Buttons, links and marks. */
  primaryColor: string;
  /** Lies behind the group of filters that is open. */
  primaryLightColor: string;
  /** As the shop signs: marks what is chosen, and how far something is. */
  brandColor: string;
  /** Lies behind what is chosen. */
  brandTint: string;
  /** The area where orders go. */
  areaColor: string;
  /** The name of the address that a store is near to. */
  addressColor: string;
  /** Says that delivery is free. */
  freeDeliveryColor: string;
  statusBarColor: string;
  navBarTextColor: string;
  splashScreenBackgroundColor: string;
  splashScreenIndicatorColor: string;
}

export function conceptColours(): ConceptColours {
  const colours = colourSets[currentThemeId()] ?? colourSets.legacy;
  // Nuvella has a colour, but no theme.
  return BuildConfig.CONCEPT.toLowerCase() === 'nuvella' ? { ...colours, brandColor: '#C4618B' } : colours;
}
