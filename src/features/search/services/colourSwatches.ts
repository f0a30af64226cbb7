import { theme } from '@/theme/theme';

/** Names of colours in both languages, and the theme's colour that paints each swatch. */
const SWATCHES = {
  swatchBeige: ['beige', 'بيج'],
  black: ['black', 'أسود'],
  swatchBlue: ['blue', 'أزرق'],
  swatchBuilt: ['built', 'brown', 'بنى', 'بني'],
  swatchCream: ['cream', 'كريمي'],
  coral: ['coral', 'مرجاني'],
  white: ['clear', 'natural', 'nude', 'white', 'multicolour', 'صافي', 'طبيعي', 'أبيض', 'متعدد الألوان'],
  swatchBrass: ['brass', 'copper', 'نحاسي'],
  swatchPeach: ['peach', 'قرنفلي'],
  swatchGolden: ['golden', 'gold', 'ذهبي'],
  swatchGreen: ['green', 'أخضر'],
  swatchGray: ['gray', 'grey', 'رمادي'],
  swatchOrange: ['orange', 'برتقالي'],
  swatchPink: ['pink', 'زهري', 'وردي', 'لون القرنفل'],
  swatchPurple: ['purple', 'بنفسجي'],
  swatchRed: ['red', 'أحمر'],
  swatchSilver: ['silver', 'فضي'],
  swatchTransparent: ['transparent', 'شفاف'],
  teal: ['teal', 'أخضر شرشيري'],
  violet: ['voilet', 'أرجواني'],
  swatchYellow: ['yellow', 'أصفر'],
  swatchBig: ['big'],
  swatchNavy: ['navy'],
  swatchKarimi: ['karimi'],
  swatchChocolate: ['chocolate'],
  swatchLime: ['lime'],
  swatchLemon: ['lemon'],
  swatchMagenta: ['magenta'],
  swatchViolet: ['violet'],
  swatchMauve: ['mauve'],
  swatchNet: ['net'],
  swatchMaroon: ['maroon'],
} as const;

type Swatch = keyof typeof SWATCHES;

const byName = new Map(
  (Object.entries(SWATCHES) as [Swatch, readonly string[]][]).flatMap(([swatch, names]) =>
    names.map((name): [string, Swatch] => [name, swatch]),
  ),
);

/** Empty for a colour without a swatch. */
export function getColorCode(name: unknown): string {
  const swatch = typeof name === 'string' ? byName.get(name.toLowerCase()) : undefined;
  return swatch ? theme.colors[swatch] : '';
}
