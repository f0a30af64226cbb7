/*
 * Builds a table from each concept in SHOPS to the CSS background of its launch screen, by
 * switching the configuration to one concept after another.
 */
import { SHOPS } from '@/config/countries';
import { BuildConfig } from '@/platform/BuildConfig';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';

/** Launch screens of all concepts as CSS backgrounds. */
export const launchSigns = Object.fromEntries(
  Object.keys(SHOPS).map((concept) => {
    // Must come before the image and the colour are read below. The last concept stays set after
    // the loop.
    BuildConfig.CONCEPT = concept;
    const { uri, width } = Images.splashScreenImage;
    return [
      concept,
      `${theme.colors.splashScreenBackgroundColor} url("${uri}") center / ${width}px no-repeat`,
    ];
  }),
);
