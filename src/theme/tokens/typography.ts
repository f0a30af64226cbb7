import type { TokenWeight } from './fonts';

export type SizeStep = '2xs' | 'xs' | 's' | 'm' | 'l' | 'xl';

export interface Typography {
  fontSize: Record<SizeStep, number>;
  lineHeight: Record<SizeStep, Record<TokenWeight, number>>;
}

export type Typographies = Record<'en' | 'ar', Typography>;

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

/** Arabic letters reach higher and lower than Latin ones of the same size. */
const arabic = scale([10, 12, 14, 16, 20, 24], [18, 20, 24, 28, 34, 40]);

export const usual: Typographies = {
  en: scale([10, 12, 14, 16, 20, 24], [14, 16, 20, 24, 28, 32]),
  ar: arabic,
};

/** Figtree and Plus Jakarta run wide and look larger than they are. */
export const wide: Typographies = {
  en: scale([10, 12, 14, 16, 18, 24], [14, 16, 20, 22, 26, 32]),
  ar: arabic,
};
