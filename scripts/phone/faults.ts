import { existsSync } from 'node:fs';
import { areLettersCut } from './cutLetters';
import { textOf } from './screen';
import { isCreated, isField, isModal, isScroller, isText, reactPropsOf, type SeenView } from './ViewNode';

const FILES = 'file:///';
const FONTS = 'src/theme/fonts/phone';

/** Android needs a font file for each weight and style. Without it, it uses a system font. */
function missingFont({ props, path }: SeenView): string | undefined {
  const { fontFamily, fontWeight, fontStyle } = Object.assign({}, ...path.map((view) => view.props), props);
  const isBold = fontWeight === 'bold' || Number(fontWeight) >= 700;
  const file = `${fontFamily}${isBold ? '_bold' : ''}${fontStyle === 'italic' ? '_italic' : ''}.ttf`;
  return fontFamily && !existsSync(`${FONTS}/${file}`) ? file : undefined;
}

/** Groups of controls, whose names iOS doesn't need. */
const GROUPS = /^(?:group|list|menu|radiogroup|tablist|toolbar)$/;

/** Whether the screen reader skips a view's name: on iOS that of a mere container, anywhere that of a view left out. */
function isUnheard(view: SeenView, os: 'android' | 'ios'): boolean {
  const { props, path } = view;
  if (!props.accessibilityLabel || view.name !== 'RCTView' || GROUPS.test(String(props.role))) return false;
  if (reactPropsOf(view).importantForAccessibility === 'no') return false;
  const isPartOfOther = path.some(({ props }) => props.accessible || props.accessibilityElementsHidden);
  return !isCreated(view) || (os === 'ios' && !props.accessible && !isPartOfOther);
}

/** Whether a modal has no answer to the iOS gesture for "back". */
const isTrap = (modal: SeenView, views: SeenView[]): boolean =>
  isModal(modal) &&
  !views
    .filter(({ path }) => path.some(({ tag }) => tag === modal.tag))
    .some((view) => view.props.onAccessibilityEscape && isCreated(view));

/** Android writes digits in groups in the field's layout direction, whatever the direction of its text. */
function areGroupsTurned({ props, path }: SeenView): boolean {
  const direction = [...path.map((view) => view.props.direction), props.direction].findLast(Boolean);
  return direction !== 'ltr' && /^\d+( \d+)+$/.test(String(props.text));
}

/** Whether Android reads out a text as soon as it changes, as it should. `Text` doesn't translate browsers' attributes. */
const isSilent = (view: SeenView): boolean =>
  isText(view) &&
  (view.props.role === 'alert' || reactPropsOf(view)['aria-live'] !== undefined) &&
  !view.props.accessibilityLiveRegion;

/** Whether screen readers call a field disabled that is a way to another page. */
const isReadAsDisabled = ({ props }: SeenView): boolean =>
  props.editable === false && props.pointerEvents === 'none' && props.accessible !== false;

/** An iPhone adds a button to keyboards of digits, and names it in English. */
const hasEnglishButton = ({ props }: SeenView): boolean =>
  /pad$/.test(String(props.keyboardType)) && !props.inputAccessoryViewButtonLabel;

/** Begins the fault of a page that tells the shopper of a failure. */
export const NOTICE = 'A failure';

/**
 * Faults that matter only on a phone: names and modals for those who hear the app, texts, pictures and fonts, and notices
 * of failures, because nothing fails for good.
 */
export function faultsOf(views: SeenView[], folder: string, os: 'android' | 'ios', isRTL: boolean): string[] {
  return views.flatMap((view) => {
    const { name, props, path } = view;
    if (name === 'RCTRawText') {
      return path.at(-1)!.name.endsWith('Text') ? [] : [`A text outside of <Text>: "${props.text}"`];
    }
    if (props.testID === 'toast' && props.role === 'alert') return [`${NOTICE}: "${textOf(view)}"`];
    const font = os === 'android' && isText(view) && missingFont(view);
    if (font) return [`A font that is not there: ${font}`];
    if (areLettersCut(view, os)) return [`Letters higher or lower than their line: "${textOf(view)}"`];
    if (os === 'android' && isRTL && isField(view) && areGroupsTurned(view))
      return [`Groups of digits in reverse: ${props.text}`];
    if (os === 'ios' && isRTL && isField(view) && hasEnglishButton(view))
      return [`An English button above the keyboard: ${props.testID}`];
    if (os === 'android' && isSilent(view)) return [`Not read aloud when it changes: "${textOf(view)}"`];
    if (isField(view) && isReadAsDisabled(view))
      return [`A way to another page is read as disabled: ${props.testID}`];
    if (isScroller(view) && !reactPropsOf(view).keyboardShouldPersistTaps)
      return [`A list whose buttons only close the keyboard: ${props.testID ?? textOf(view).slice(0, 40)}`];
    if (os === 'ios' && isTrap(view, views)) return ['A modal that VoiceOver cannot close'];
    if (isUnheard(view, os)) return [`Not read aloud: "${props.accessibilityLabel}"`];
    const sources = [props.source, props.src].flat() as ({ uri?: string } | undefined)[];
    return sources
      .map((source) => source?.uri ?? '')
      .filter((uri) => uri.startsWith(FILES) && !existsSync(folder + uri.slice(FILES.length)))
      .map((uri) => `A picture that is not in the bundle: ${uri}`);
  });
}

/** Whether a logged warning is React Native's about a picture without an address. */
export const isFault = (warning: string): boolean => warning.startsWith('source.uri should not be');
