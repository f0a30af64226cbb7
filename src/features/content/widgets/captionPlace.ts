import type { ViewStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import type { BannerTemplate } from '../models/BannerTemplate';

const inLanguage = (en: string, ar: string): string => (I18nService.isRTL ? ar : en).toLowerCase();

/** Editors name the visible side, left or right. Which end of a column that is depends on the language. */
function towards(side: string): 'flex-start' | 'center' | 'flex-end' {
  if (side.includes('center') || side.includes('middle')) return 'center';
  const end = I18nService.isRTL ? 'left' : 'right';
  return side.includes(end) ? 'flex-end' : 'flex-start';
}

/** Place and alignment of a template's words over the picture. */
export function captionPlace(template: BannerTemplate) {
  const { templatePosition, templatePositionMobileEn, templatePositionMobileAr } = template;
  const place =
    inLanguage(templatePositionMobileEn, templatePositionMobileAr) || templatePosition.toLowerCase();
  const align = inLanguage(template.templateAlignEn, template.templateAlignAr);
  const across = towards(align);
  const block: ViewStyle = {
    justifyContent: place.includes('top') ? 'flex-start' : place.includes('bottom') ? 'flex-end' : 'center',
    alignItems: across,
  };
  const textAlign = across === 'center' ? ('center' as const) : undefined;
  // Words in the middle have the whole width, others the free side of the picture.
  return { block, textAlign, isWide: /center|middle/.test(place) && across === 'center' };
}
