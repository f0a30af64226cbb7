import type { View } from 'react-native';
import { afterFrame } from './browser/afterFrame';

const REACHABLE = 'input, textarea, [tabindex="0"]';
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

let isPressed = false;
for (const type of ['mousedown', 'mouseup']) {
  const note = () => {
    isPressed = type === 'mousedown';
  };
  globalThis.document?.addEventListener(type, note, true);
}

let named = 0;

/** Screen readers announce the name of the focused element. */
function nameAfterHeading(element: Element): void {
  const heading = element.querySelector('h1, h2, h3');
  if (!heading) return;
  if (!heading.id) {
    named += 1;
    heading.id = `heading${named}`;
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
  /** What moves the page while the mouse is down makes the press miss its control, so it waits. */
  afterPress(act: () => void): void {
    if (isPressed) document.addEventListener('mouseup', () => setTimeout(act), { once: true });
    else act();
  },
  /** Gives the dialog around a view the name that its heading says. */
  nameDialog(content: View | null): void {
    const dialog = (content as unknown as Element | null)?.closest('[aria-modal]');
    if (dialog) nameAfterHeading(dialog);
  },
  /** Called when the focused element has gone. */
  settle: (): void => afterFrame(settle),
};

/** A browser does not tell. Its readers move the focus. */
export const useScreenReader = (): boolean => false;
