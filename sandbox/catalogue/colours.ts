/** Colours of the goods: name, family for filters, and ink for pictures. */
import type { Text } from './types';

/**
 * `satisfies` checks that each family has both languages and still keeps the exact keys, from
 * which ColourFamily is derived. Colours of one family share the same object here, so changing it
 * through one colour would change it for the others.
 */
const families = {
  white: { en: 'White', ar: 'أبيض' },
  cream: { en: 'Cream', ar: 'كريمي' },
  beige: { en: 'Beige', ar: 'بيج' },
  brown: { en: 'Brown', ar: 'بني' },
  black: { en: 'Black', ar: 'أسود' },
  grey: { en: 'Grey', ar: 'رمادي' },
  silver: { en: 'Silver', ar: 'فضي' },
  gold: { en: 'Gold', ar: 'ذهبي' },
  green: { en: 'Green', ar: 'أخضر' },
  blue: { en: 'Blue', ar: 'أزرق' },
  purple: { en: 'Purple', ar: 'بنفسجي' },
  pink: { en: 'Pink', ar: 'وردي' },
  red: { en: 'Red', ar: 'أحمر' },
  orange: { en: 'Orange', ar: 'برتقالي' },
  yellow: { en: 'Yellow', ar: 'أصفر' },
  multicolour: { en: 'Multicolour', ar: 'متعدد الألوان' },
  transparent: { en: 'Transparent', ar: 'شفاف' },
} satisfies Record<string, Text>;

export type ColourFamily = keyof typeof families;

/**
 * The order matters: the rows are taken apart by position when `colours` is built, and English and
 * Arabic swapped would still compile.
 */
type Row = [hex: string, family: ColourFamily, en: string, ar: string];

/**
 * The family is what a filter shows and may differ from what the key suggests: khaki belongs to
 * green, turquoise to blue and coral to orange.
 */
const rows = {
  white: ['#f6f5f2', 'white', 'White', 'أبيض'],
  ivory: ['#efe8da', 'cream', 'Ivory', 'عاجي'],
  cream: ['#e9dcc3', 'cream', 'Cream', 'كريمي'],
  beige: ['#d6c3a5', 'beige', 'Beige', 'بيج'],
  sand: ['#c9b08c', 'beige', 'Sand', 'رملي'],
  camel: ['#b9854f', 'brown', 'Camel', 'جملي'],
  tan: ['#a86f43', 'brown', 'Tan', 'أسمر فاتح'],
  brown: ['#77492f', 'brown', 'Brown', 'بني'],
  chocolate: ['#4b2e24', 'brown', 'Chocolate', 'بني شوكولاتة'],
  oak: ['#c79f6c', 'brown', 'Oak', 'بلوطي'],
  walnut: ['#76503a', 'brown', 'Walnut', 'جوزي'],
  khaki: ['#9c8f6b', 'green', 'Khaki', 'كاكي'],
  olive: ['#6b6c42', 'green', 'Olive', 'زيتي'],
  sage: ['#a3ae94', 'green', 'Sage', 'أخضر مريمي'],
  mint: ['#b5dccb', 'green', 'Mint', 'نعناعي'],
  green: ['#2f7d55', 'green', 'Green', 'أخضر'],
  emerald: ['#0f5c4a', 'green', 'Emerald', 'زمردي'],
  teal: ['#1f7479', 'green', 'Teal', 'أخضر شرشيري'],
  turquoise: ['#4db5b5', 'blue', 'Turquoise', 'فيروزي'],
  sky: ['#a9c9e4', 'blue', 'Sky Blue', 'أزرق سماوي'],
  denim: ['#5d7ea3', 'blue', 'Denim Blue', 'أزرق دنيم'],
  indigo: ['#33466b', 'blue', 'Indigo', 'نيلي'],
  blue: ['#2f62b5', 'blue', 'Blue', 'أزرق'],
  navy: ['#232f4c', 'blue', 'Navy', 'كحلي'],
  lilac: ['#c5b4dc', 'purple', 'Lilac', 'ليلكي'],
  purple: ['#6c4591', 'purple', 'Purple', 'بنفسجي'],
  plum: ['#5b2a48', 'purple', 'Plum', 'برقوقي'],
  mauve: ['#b08a9b', 'purple', 'Mauve', 'بنفسجي مغبر'],
  blush: ['#ecc9c1', 'pink', 'Blush', 'وردي فاتح'],
  pink: ['#ea9cb3', 'pink', 'Pink', 'وردي'],
  fuchsia: ['#c8317a', 'pink', 'Fuchsia', 'فوشيا'],
  rose: ['#c9717b', 'pink', 'Dusty Rose', 'وردي داكن'],
  coral: ['#ee7b68', 'orange', 'Coral', 'مرجاني'],
  peach: ['#f5bd9e', 'orange', 'Peach', 'خوخي'],
  orange: ['#e5782f', 'orange', 'Orange', 'برتقالي'],
  rust: ['#a94e2d', 'orange', 'Rust', 'نحاسي محروق'],
  red: ['#c02733', 'red', 'Red', 'أحمر'],
  maroon: ['#6a1c2c', 'red', 'Maroon', 'عنابي'],
  yellow: ['#f2c93f', 'yellow', 'Yellow', 'أصفر'],
  mustard: ['#cf9a2e', 'yellow', 'Mustard', 'خردلي'],
  gold: ['#cfa858', 'gold', 'Gold', 'ذهبي'],
  rosegold: ['#d9a491', 'gold', 'Rose Gold', 'ذهبي وردي'],
  silver: ['#c3c7cc', 'silver', 'Silver', 'فضي'],
  grey: ['#9a9ca0', 'grey', 'Grey', 'رمادي'],
  charcoal: ['#4a4c52', 'grey', 'Charcoal', 'رمادي فحمي'],
  black: ['#26262a', 'black', 'Black', 'أسود'],
  clear: ['#dfe9ea', 'transparent', 'Transparent', 'شفاف'],
  multi: ['#e6a15c', 'multicolour', 'Multicolour', 'متعدد الألوان'],
} satisfies Record<string, Row>;

export type ColourKey = keyof typeof rows;

/**
 * Holds the family's texts, not its key, so compare families by their text.
 */
export interface ColourInk {
  hex: string;
  name: Text;
  family: Text;
}

/**
 * Turns each row into an object under the same key: `rust` becomes its hex value, the name Rust
 * and the family Orange. The cast restores the keys, which Object.fromEntries loses; it holds
 * because ColourKey comes from the same rows.
 */
export const colours = Object.fromEntries(
  Object.entries(rows).map(([key, [hex, family, en, ar]]) => [
    key,
    { hex, name: { en, ar }, family: families[family as ColourFamily] },
  ]),
) as Record<ColourKey, ColourInk>;

/**
 * Checks own keys only, so inherited names such as "toString" are refused. Case counts: "navy"
 * passes, "Navy" doesn't. After a true result the compiler lets the string index `colours`.
 */
export const isColourKey = (key: string): key is ColourKey => Object.hasOwn(rows, key);
