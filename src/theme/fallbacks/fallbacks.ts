/*
 * Answers, for a theme id, which texts, colours, pictures and component styles to use when nothing
 * else supplies them. Each getter goes through pick, which falls back to the legacy set for an
 * unknown id. Sets of plain data are merged into a copy, while styles are computed from the
 * concept's character.
 */
import { I18nService } from '@/i18n/I18nService';
import { JSONUtils } from '@/utils/JSONUtils';
import { Images, imageNamed } from '../images/Images';
import { basketStyles } from './basketStyles';
import type { ColourSet } from './ColourSet';
import { type Character, characters } from './characters';
import { colourSets } from './colours';
import { departmentMenuStyles } from './departmentMenuStyles';
import { type ImageNames, imageSets } from './images';
import { productStyles } from './productStyles';
import { railStyles } from './railStyles';
import { type ThemeSet, themeSets } from './themeSets';

/**
 * If two of the parts had the same key, the later one would win without a warning.
 */
const buildStyles = (character: Character) => ({
  ...departmentMenuStyles(character),
  ...railStyles(character),
  ...productStyles(character),
  ...basketStyles(character),
});

/** Pictures for the invitation to push messages, by kind of page. */
function invitationPictures(): ThemeSet['component']['pushNotificationImgUrl'] {
  // Read at each call, so the picture follows the current direction; the English one stands in if
  // the name isn't found.
  const name = I18nService.isRTL ? 'pushNotifyMeImageAR' : 'pushNotifyMeImageEN';
  const imageUrl = (imageNamed(name) ?? Images.notificationOptinEn).uri;
  return { pdp: { imageUrl }, plp: { imageUrl }, wishlist: { imageUrl }, orderConfirmation: { imageUrl } };
}

export type ComponentStyles = ReturnType<typeof buildStyles>;

/** An id without a set of its own looks as the apps did before there were themes. */
const pick = <Set>(sets: Partial<Record<string, Set>> & { legacy: Set }, themeId: string): Set =>
  (Object.hasOwn(sets, themeId) && sets[themeId]) || sets.legacy;

// Returns copies, so that callers can change them.
export const getFallBackTheme = (themeId: string): ThemeSet =>
  JSONUtils.mergeDeep(pick(themeSets, themeId), {
    component: { pushNotificationImgUrl: invitationPictures() },
  });
export const getFallBackColor = (themeId: string): ColourSet =>
  JSONUtils.mergeDeep(pick(colourSets, themeId));
export const getFallBackImage = (themeId: string): ImageNames =>
  JSONUtils.mergeDeep(pick(imageSets, themeId));
/**
 * Needs no copy, as buildStyles makes new objects at each call.
 */
export const getFallBackStyle = (themeId: string): ComponentStyles => buildStyles(pick(characters, themeId));
