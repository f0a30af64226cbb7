import { existsSync } from 'node:fs';
import type { SeenView } from './screen';
import { isText } from './ViewNode';

const FILES = 'file:///';
const FONTS = 'src/theme/fonts/phone';

/** Android needs a font file for each weight and style. Without it, it uses a system font. */
function missingFont({ props, path }: SeenView): string | undefined {
  const { fontFamily, fontWeight, fontStyle } = Object.assign({}, ...path.map((view) => view.props), props);
  const isBold = fontWeight === 'bold' || Number(fontWeight) >= 700;
  const file = `${fontFamily}${isBold ? '_bold' : ''}${fontStyle === 'italic' ? '_italic' : ''}.ttf`;
  return fontFamily && !existsSync(`${FONTS}/${file}`) ? file : undefined;
}

/** Whether the iOS screen reader skips a picture or progress bar. */
const isPassedOver = ({ props, path }: SeenView): boolean =>
  /^(img|progressbar)$/.test(String(props.role)) &&
  ![props, ...path.map((view) => view.props)].some(
    (each) => each.accessible || each.accessibilityElementsHidden,
  );

/** Faults that matter only on a phone: texts outside a text element, and missing pictures and fonts. */
export function faultsOf(views: SeenView[], folder: string, os: 'android' | 'ios'): string[] {
  return views.flatMap((view) => {
    const { name, props, path } = view;
    if (name === 'RCTRawText') {
      return path.at(-1)!.name.endsWith('Text') ? [] : [`A text outside of <Text>: "${props.text}"`];
    }
    const font = os === 'android' && isText(view) && missingFont(view);
    if (font) return [`A font that is not there: ${font}`];
    if (os === 'ios' && isPassedOver(view)) return [`Not read aloud: "${props.accessibilityLabel}"`];
    const sources = [props.source, props.src].flat() as ({ uri?: string } | undefined)[];
    return sources
      .map((source) => source?.uri ?? '')
      .filter((uri) => uri.startsWith(FILES) && !existsSync(folder + uri.slice(FILES.length)))
      .map((uri) => `A picture that is not in the bundle: ${uri}`);
  });
}

/** Whether a logged warning is React Native's about a picture without an address. */
export const isFault = (warning: string): boolean => warning.startsWith('source.uri should not be');
