import type { ThemeId } from '@/config/conceptThemes';
import { PlatformUtils } from '@/platform/PlatformUtils';
import type { ConceptColours } from './conceptColours';
import { palette } from './palette';

const createColours = (brandColor: string, brandTint: string, primaryLightColor: string): ConceptColours => ({
  primaryColor: brandColor,
  primaryLightColor,
  brandColor,
  brandTint,
  areaColor: brandColor,
  addressColor: brandColor,
  freeDeliveryColor: brandColor,
  statusBarColor: palette.white,
  navBarTextColor: palette.black,
  splashScreenBackgroundColor: palette.white,
  splashScreenIndicatorColor: brandColor,
});

const legacy = createColours('#1FB9E3', '#DDF4FA', '#DDF4FA');

export const colourSets: Record<ThemeId, ConceptColours> = {
  pw_theme: createColours('#006F2D', '#DCEDE3', '#BEDCCA'),
  tl_theme: createColours('#4E58A9', '#E4E6F4', '#DDF4FA'),
  kv_theme: createColours('#A8312A', '#F9EAEA', '#E7AFAD'),
  dv_theme: createColours('#28686D', '#DCEAEC', '#C1D9DC'),
  rz_theme: {
    ...createColours('#000000', '#ECEEF1', '#DDF4FA'),
    addressColor: '#1EB9E3',
    freeDeliveryColor: '#006F2D',
  },
  zento_theme: {
    ...createColours('#303AB2', '#D6D8F0', '#D6D8F0'),
    get splashScreenBackgroundColor() {
      return PlatformUtils.isAndroid() ? '#CE9B62' : '#BA7D4E';
    },
    splashScreenIndicatorColor: palette.black,
  },
  // The one dark shop.
  voltari_theme: {
    ...createColours('#BE371D', '#FBE9E4', '#FBE9E4'),
    addressColor: palette.jaguar,
    statusBarColor: palette.black,
    navBarTextColor: palette.white,
    splashScreenBackgroundColor: palette.black,
    splashScreenIndicatorColor: palette.white,
  },
  ob_theme: legacy,
  fk_theme: legacy,
  legacy,
};
