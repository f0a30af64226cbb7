import { CONCEPT_NAMES } from '@/utils/conceptNames';
import { ar } from './ar';
import { en } from './en';

/** The built-in error table, in the form in which the configuration may add to it. */
export const apiErrorMessages = Object.fromEntries([
  ...Object.entries(en).map(([code, text]) => [code, { en: text, ar: ar[code as keyof typeof en] }]),
  ...Object.entries(CONCEPT_NAMES).map(([concept, brand]) => [
    `qrt.giftcard.applicable.for.concept.${concept.toUpperCase()}`,
    {
      en: `This Gift Card is only valid for ${brand.en} products in United Arab Emirates.`,
      ar: `بطاقة الهدية هذه صالحة لمنتجات ${brand.ar} في الإمارات العربية المتحدة فقط.`,
    },
  ]),
]);
