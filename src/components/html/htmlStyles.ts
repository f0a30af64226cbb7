/*
 * Holds the looks of HTML content in two forms that can't be exchanged: strings of CSS rules for
 * web views, and style objects for markup drawn as native texts. The strings for the two platforms
 * come from one template and differ only in the sizes passed to it; the Arabic one is separate.
 * The native sets are built by small helpers, one for each font setup.
 */
import { StyleSheet } from 'react-native';
import { palette } from '@/theme/palette';

/**
 * Font sizes in CSS pixels; belowItems is a whole declaration with its semicolon, because it is
 * pasted into the li rule as it stands.
 */
interface Sizes {
  text: number;
  links: number;
  cells: number;
  belowItems?: string;
}

/** How pages of the content service look inside a web view. */
const pageStyle = ({ text, links, cells, belowItems = '' }: Sizes): string => `
  html, body { margin: 10px; }
  ul { list-style: none; }
  li { width: 100%; border-bottom: 1px solid black; margin-inline-start: -40px; ${belowItems} }
  a { color: black; text-decoration: none; font-size: ${links}px; }
  table { margin-bottom: 10px; padding: 0; background-color: white; border-collapse: collapse; }
  table, th, td { border: 1px solid #b5b5b5; }
  td, th { padding: 10px 50px; text-align: center; font-size: ${cells}px; }
  th { color: black; background-color: #ebe6e6; }
  div { margin-top: 5px; font-size: ${text}px; }
`;

/**
 * The extra declaration puts 20 pixels below each list item; on Android the default leaves that
 * place empty.
 */
export const htmlStyleIos = pageStyle({ text: 20, links: 30, cells: 20, belowItems: 'margin-bottom: 20px;' });
export const htmlStyleAndroid = pageStyle({ text: 14, links: 16, cells: 12 });

/**
 * Sets only div and ul: the rules for links, tables and list items in pageStyle are not part of
 * it.
 */
const arabic = `
  div { margin-top: 5px; font-size: 20px; direction: rtl; }
  ul { list-style: none; direction: rtl; }
`;
/**
 * Both names share one string, so a change to it shows on both platforms.
 */
export const htmlStyleAeIos = arabic;
export const htmlStyleArAndroid = arabic;

/** Holds over the styles that the information itself brings. */
export const sameDayDelivery = `
  ul, p { font-family: Lato !important; }
  li { color: ${palette.gray} !important; margin-bottom: 12px; font-size: 10pt !important; line-height: 16pt !important; }
  strong { color: ${palette.jaguar} !important; font-size: 13pt !important; line-height: 22pt !important; }
  a { color: ${palette.gray} !important; text-decoration: none !important; }
`;

/**
 * Has no colour, so that careInstructionFont can be combined with a colour from another style.
 */
const lato = (fontSize: number, lineHeight: number) => ({ fontFamily: 'Lato-Regular', fontSize, lineHeight });

/** For markup that is drawn as the phone's own texts. */
export const htmlStyle = StyleSheet.create({
  htmlFont: { ...lato(14, 20), color: palette.mediumGray },
  htmlFontLarge: { ...lato(18, 26), color: palette.mediumGray },
  textColor: { color: palette.gray },
  careInstructionColor: { color: palette.mediumGrey },
  careInstructionFont: lato(14, 20),
});

/**
 * Size and line height are fixed at 14 and 20; only font and colour vary.
 */
const letters = (fontFamily: string, color: string) => ({ fontFamily, fontSize: 14, lineHeight: 20, color });

/**
 * Has the same keys as htmlTlRevampStyle, so either can stand in the other's place.
 */
export const htmlZentoRevampStyle = StyleSheet.create({
  htmlFont: letters('Figtree-Regular', palette.mediumGray),
  textColor: { color: palette.jaguar },
});

export const htmlTlRevampStyle = StyleSheet.create({
  htmlFont: letters('PlusJakartaSans-Regular', palette.mediumGray),
  textColor: { color: palette.jaguar },
});
