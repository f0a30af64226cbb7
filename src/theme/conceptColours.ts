import { getConceptName } from '@/config/build';
import { currentThemeId } from '@/config/conceptThemes';
import { colourSets } from './colours';

/** Colours that differ between concepts. */
export interface ConceptColours {
  /** Buttons, links and marks. */
  primaryColor: string;
  /** Background of the open group of filters. */
  primaryLightColor: string;
  /** The logo's colour, for selected elements and progress. */
  brandColor: string;
  /** Background of selected elements. */
  brandTint: string;
  /** The delivery area. */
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
  const colours = colourSets[currentThemeId()];
  // Nuvella has a colour, but no theme.
  return getConceptName() === 'nuvella' ? { ...colours, brandColor: '#C4618B' } : colours;
}
