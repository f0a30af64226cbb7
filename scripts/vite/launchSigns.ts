import { BuildConfig } from '@/platform/BuildConfig';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { CONCEPT_NAMES } from '@/utils/conceptNames';

/** Launch screens of all concepts as CSS backgrounds. */
export const launchSigns = Object.fromEntries(
  Object.keys(CONCEPT_NAMES).map((concept) => {
    BuildConfig.CONCEPT = concept;
    const { uri, width } = Images.splashScreenImage;
    return [
      concept,
      `${theme.colors.splashScreenBackgroundColor} url("${uri}") center / ${width}px no-repeat`,
    ];
  }),
);
