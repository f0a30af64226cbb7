/** The colour of each swatch, followed by its names in both languages. */
const SWATCHES = [
  ['#E4D2B4', 'beige', 'بيج'],
  ['#000000', 'black', 'أسود'],
  ['#2C6FD1', 'blue', 'أزرق'],
  ['#7A5134', 'built', 'brown', 'بنى', 'بني'],
  ['#FBF1DA', 'cream', 'كريمي'],
  ['#F0765B', 'coral', 'مرجاني'],
  ['#FFFFFF', 'clear', 'natural', 'nude', 'white', 'multicolour', 'صافي', 'طبيعي', 'أبيض', 'متعدد الألوان'],
  ['#B5793A', 'brass', 'copper', 'نحاسي'],
  ['#FBC6A4', 'peach', 'قرنفلي'],
  ['#D2A038', 'golden', 'gold', 'ذهبي'],
  ['#2F9350', 'green', 'أخضر'],
  ['#8B9098', 'gray', 'grey', 'رمادي'],
  ['#F28A2A', 'orange', 'برتقالي'],
  ['#F3A3BC', 'pink', 'زهري', 'وردي', 'لون القرنفل'],
  ['#7A3E9D', 'purple', 'بنفسجي'],
  ['#D42A2F', 'red', 'أحمر'],
  ['#C4C8CE', 'silver', 'فضي'],
  ['transparent', 'transparent', 'شفاف'],
  ['#15807F', 'teal', 'أخضر شرشيري'],
  ['#8457C9', 'violet', 'voilet', 'أرجواني'],
  ['#F9D12F', 'yellow', 'أصفر'],
  ['#E0D7C6', 'big'],
  ['#1C2A55', 'navy'],
  ['#D9C9A3', 'karimi'],
  ['#4F2F1F', 'chocolate'],
  ['#A6D33A', 'lime'],
  ['#FBEF6A', 'lemon'],
  ['#C9258B', 'magenta'],
  ['#C8A2D4', 'mauve'],
  ['#E9E6DF', 'net'],
  ['#7B1E2B', 'maroon'],
];

/**
 * Each row is flattened into one pair for each name, so the first item of a row must be the colour
 * and the rest its names: the row of "golden" and "gold" gives two entries, both with '#D2A038'.
 * The lookup turns its input into lower case, so "Gold" is found, but a name written here with a
 * capital would never be. A name in two rows would take the colour of the later one.
 */
const colourByName = new Map(SWATCHES.flatMap(([colour, ...names]) => names.map((name) => [name, colour])));

/** Empty for a colour without a swatch. */
export const getColorCode = (name: unknown): string =>
  (typeof name === 'string' && colourByName.get(name.toLowerCase())) || '';
