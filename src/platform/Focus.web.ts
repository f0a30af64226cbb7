import type { View } from 'react-native';
import { afterFrame } from './browser/afterFrame';

const REACHABLE = 'input, textarea, [tabindex="0"]';
/** Every pressable element. Of a group of choices, the keyboard reaches only one. */
const PRESSABLE = 'input, textarea, [tabindex]';
/** Selector of a screen's element. */
const SCREEN = 'main';

/** The last focused element of each screen. */
const places = new WeakMap<Element, HTMLElement>();

const canHaveFocus = (element: Element): boolean => element.checkVisibility() && !element.closest('[inert]');

globalThis.document?.addEventListener('focusin', ({ target }) => {
  const element = target as HTMLElement;
  const screen = element.closest(SCREEN);
  if (screen === element) return;
  // Browsers don't scroll to half-visible elements, in sheets neither.
  if (element.matches(':focus-visible')) element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  if (screen) places.set(screen, element);
});

/** The current press of the mouse, and the control on which it began. */
let currentPress: { control: HTMLElement | null; x: number; y: number } | undefined;

globalThis.document?.addEventListener(
  'mousedown',
  ({ target, clientX: x, clientY: y }) => {
    currentPress = { control: (target as Element).closest<HTMLElement>(PRESSABLE), x, y };
  },
  true,
);

/**
 * A press belongs to the control on which it began, as on a phone. A browser forgets it when the page moves under the
 * resting mouse, or when the pressed picture is replaced.
 */
function clickPressedControl({ button, clientX, clientY }: MouseEvent): void {
  const { control, x, y } = currentPress ?? {};
  currentPress = undefined;
  if (!control || button !== 0 || clientX !== x || clientY !== y) return;
  let isHeard = false;
  // Also a click that the page then stops, because it was meant for the previous screen.
  const noteClick = ({ target }: Event) => {
    isHeard ||= control.contains(target as Node);
  };
  window.addEventListener('click', noteClick, true);
  // The browser's own click follows at once.
  setTimeout(() => {
    window.removeEventListener('click', noteClick, true);
    if (!isHeard && canHaveFocus(control)) control.click();
  });
}
globalThis.document?.addEventListener('mouseup', clickPressedControl, true);

let headingCount = 0;

/** Screen readers announce the name of the focused element. */
function nameAfterHeading(element: Element): void {
  const heading = element.querySelector('h1, h2, h3');
  if (!heading) return;
  if (!heading.id) {
    headingCount += 1;
    heading.id = `heading${headingCount}`;
  }
  element.setAttribute('aria-labelledby', heading.id);
}

/** Returns to the last place on the open screen, or to its beginning. */
function settle(): void {
  const { activeElement, body } = document;
  if (activeElement && activeElement !== body && canHaveFocus(activeElement)) return;
  const screen = [...document.querySelectorAll<HTMLElement>(SCREEN)].findLast(canHaveFocus);
  if (!screen) return;
  const place = places.get(screen);
  if (!place || !canHaveFocus(place)) nameAfterHeading(screen);
  (place && canHaveFocus(place) ? place : screen).focus({ preventScroll: true });
}

/** Moves the focus of keyboard and screen reader. */
export const Focus = {
  /** To a control, or to the first one inside. */
  moveTo(view: View | null): void {
    const node = view as unknown as HTMLElement | null;
    const target = node?.matches(REACHABLE) ? node : node?.querySelector<HTMLElement>(REACHABLE);
    target?.focus();
  },
  /** Gives the dialog around a view the name that its heading says. */
  nameDialog(content: View | null): void {
    const dialog = (content as unknown as Element | null)?.closest('[aria-modal]');
    if (dialog) nameAfterHeading(dialog);
  },
  /** Called when the focused element has gone. */
  settle: (): void => afterFrame(settle),
  readsFixedFieldsAsDisabled: false,
};

/** Browsers don't tell. Their screen readers move the focus. */
export const useScreenReader = (): boolean => false;
