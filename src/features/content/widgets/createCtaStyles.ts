import type { TextStyle, ViewStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { theme } from '@/theme/theme';
import type { BannerTemplateCTAs } from '../models/BannerTemplate';

const SOFT = 6;
const ROUND = 24;
const leaf = { borderTopStartRadius: ROUND, borderBottomEndRadius: ROUND };
const outline: ViewStyle = { backgroundColor: 'transparent', borderWidth: 1.5 };

/** Shapes by the editors' names; any other is a filled square. */
const SHAPES: Partial<Record<string, ViewStyle>> = {
  'filled-soft': { borderRadius: SOFT },
  'filled-rounded': { borderRadius: ROUND },
  'filled-leaf': { borderRadius: 0, ...leaf },
  'outline-square': { ...outline, borderRadius: 0 },
  'outline-soft': { ...outline, borderRadius: SOFT },
  'outline-rounded': { ...outline, borderRadius: ROUND },
  'outline-leaf': { ...outline, borderRadius: 0, ...leaf },
  underlined: { backgroundColor: 'transparent', borderColor: 'transparent', paddingHorizontal: 0 },
};
/** The design of a banner's button: the editors' colours in the shape of the template. */
export function createCtaStyles(cta: BannerTemplateCTAs, shape: string) {
  const ground = cta.templateCTABackgroundColor || theme.colors.white;
  const fontSize = Number(cta.fontSize) || 12;
  const buttonStyle: ViewStyle = {
    backgroundColor: ground,
    borderColor: ground,
    paddingHorizontal: 16,
    paddingVertical: 8,
    ...(SHAPES[shape] ?? { borderRadius: 2 }),
  };
  const buttonTitleStyle: TextStyle = {
    color: cta.templateTextColor || theme.colors.black,
    fontSize,
    textAlign: 'left',
    ...(shape === 'underlined' && { textDecorationLine: 'underline' }),
    // Arabic letters of this font are high in their line.
    ...(PlatformUtils.isAndroid() && fontSize > 17 && I18nService.isRTL && { top: 2 }),
  };
  return { buttonStyle, buttonTitleStyle };
}
