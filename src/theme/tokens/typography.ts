import type { TokenWeight } from './fonts';

export type SizeStep = '2xs' | 'xs' | 's' | 'm' | 'l' | 'xl';

export interface Typography {
  fontSize: Record<SizeStep, number>;
  lineHeight: Record<SizeStep, Record<TokenWeight, number>>;
}

type PerLanguage = Record<'en' | 'ar', Typography>;

const STEPS: SizeStep[] = ['2xs', 'xs', 's', 'm', 'l', 'xl'];

/** All weights have the same line height, so that bold text doesn't move the rows below. */
const scale = (sizes: number[], lines: number[]): Typography => ({
  fontSize: Object.fromEntries(STEPS.map((step, at) => [step, sizes[at]])) as Typography['fontSize'],
  lineHeight: Object.fromEntries(
    STEPS.map((step, at) => [
      step,
      { regular: lines[at], semibold: lines[at], bold: lines[at], black: lines[at] },
    ]),
  ) as Typography['lineHeight'],
});

const english = scale([10, 12, 14, 16, 20, 24], [14, 16, 20, 24, 28, 32]);
/** Arabic letters reach higher and lower than Latin ones of the same size. */
const arabic = scale([10, 12, 14, 16, 20, 24], [18, 20, 24, 28, 34, 40]);

/** Figtree and Plus Jakarta run wide and look larger than they are. */
const wideEnglish = scale([10, 12, 14, 16, 18, 24], [14, 16, 20, 22, 26, 32]);

export const ZqTypography: PerLanguage = { en: wideEnglish, ar: arabic };
export const PwTypography: PerLanguage = { en: english, ar: arabic };
export const DvTypography: PerLanguage = { en: english, ar: arabic };
export const TlTypography: PerLanguage = { en: english, ar: arabic };
export const TlnewTypography: PerLanguage = { en: wideEnglish, ar: arabic };
export const RzTypography: PerLanguage = { en: english, ar: arabic };
export const LgcyTypography: PerLanguage = { en: english, ar: arabic };
