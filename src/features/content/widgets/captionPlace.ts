import type { ViewStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import type { BannerTemplate } from '../models/BannerTemplate';

type Side = 'flex-start' | 'center' | 'flex-end';

const inLanguage = (en: string, ar: string): string => (I18nService.isRTL ? ar : en).toLowerCase();

/** Editors name the visible side, as in "bottom-right". Which end of a line that is depends on the language. */
function sideOf(place: string): Side | undefined {
  const [side] = /left|right/.exec(place) ?? [];
  if (!side) return undefined;
  return side === (I18nService.isRTL ? 'right' : 'left') ? 'flex-start' : 'flex-end';
}

/** Place and alignment of a template's words over the picture. */
export function captionPlace(template: BannerTemplate) {
  const { templatePosition, templatePositionMobileEn, templatePositionMobileAr } = template;
  const place =
    inLanguage(templatePositionMobileEn, templatePositionMobileAr) || templatePosition.toLowerCase();
  const alignment = inLanguage(template.templateAlignEn, template.templateAlignAr);
  const across: Side = sideOf(alignment) ?? (/center|middle/.test(alignment) ? 'center' : 'flex-start');
  const block: ViewStyle = {
    justifyContent: place.includes('top') ? 'flex-start' : place.includes('bottom') ? 'flex-end' : 'center',
    alignItems: across,
  };
  const textAlign = ({ 'flex-start': undefined, center: 'center', 'flex-end': 'right' } as const)[across];
  // Words in the middle have the whole width, others the free side of the picture.
  return { block, textAlign, side: sideOf(place) ?? across };
}
