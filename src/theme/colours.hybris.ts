/*
 * Gives each theme id one flat set of colours, which conceptColours() looks up by the current
 * theme. createColours fills in the shared blue and the neutral colours and takes only the brand's
 * colour and tint. Zento and dv spread its result first and then replace blue entries with their
 * own, so the order inside those literals matters.
 */
import type { ThemeId } from '@/config/conceptThemes';
import type { ConceptColours } from './conceptColours';
import { palette } from './palette';

/** The buttons of nearly all concepts share one blue; everything around them has the concept's own colour. */
const createColours = (brandColor: string, brandTint: string): ConceptColours => ({
  primaryColor: '#1FB9E3',
  primaryLightColor: '#DDF4FA',
  brandColor,
  brandTint,
  areaColor: '#1EB9E3',
  addressColor: '#1EB9E3',
  freeDeliveryColor: palette.green,
  statusBarColor: palette.white,
  navBarTextColor: palette.jaguar,
  splashScreenBackgroundColor: palette.white,
  splashScreenIndicatorColor: '#1FB9E3',
});

/**
 * The later keys win over the spread: areaColor turns from '#1EB9E3' into '#F44863'. voltari_theme
 * and legacy share this one object.
 */
const legacy = { ...createColours('#1FB9E3', '#DDF4FA'), areaColor: '#F44863', addressColor: palette.jaguar };

export const colourSets: Record<ThemeId, ConceptColours> = {
  pw_theme: createColours('#006F2D', '#DCEDE3'),
  tl_theme: createColours('#7435B7', '#F0E8F9'),
  kv_theme: createColours('#A8312A', '#F9EAEA'),
  ob_theme: createColours('#8E2A5B', '#F6E9F0'),
  fk_theme: createColours('#C2611B', '#FAEDE3'),
  rz_theme: createColours('#000000', '#ECEEF1'),
  zento_theme: {
    ...createColours('#303AB2', '#D6D8F0'),
    primaryLightColor: '#D6D8F0',
    areaColor: '#303AB2',
    addressColor: '#303AB2',
  },
  dv_theme: {
    ...createColours('#7665A0', '#E4E0EE'),
    primaryColor: '#7665A0',
    primaryLightColor: '#E4E0EE',
    areaColor: '#7665A0',
    addressColor: '#7665A0',
    splashScreenIndicatorColor: '#7665A0',
  },
  voltari_theme: legacy,
  legacy,
};
