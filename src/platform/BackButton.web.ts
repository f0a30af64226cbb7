const GUARD = 'backButton';
const listeners: (() => boolean)[] = [];

const isGuarded = (): boolean => window.history.state === GUARD;

/** Browsers skip history entries that a page made before it was touched, so the guard waits for a touch. */
function guard(): void {
  if (!isGuarded()) window.history.pushState(GUARD, '');
}

/** Going back from the guard is a press of the button; the page itself stays. */
function onHistoryMove(): void {
  if (isGuarded()) return;
  const isHandled = listeners.toReversed().some((listener) => listener());
  if (isHandled) window.history.forward();
  else window.history.back();
}

function start(): void {
  window.addEventListener('pointerdown', guard, true);
  window.addEventListener('keydown', guard, true);
  window.addEventListener('popstate', onHistoryMove);
}

/** The browser's back button. */
export const BackButton = {
  /**
   * The latest listener gets a press first, and returns true when it has handled it. A press without a handler leaves
   * the page.
   */
  subscribe(listener: () => boolean): () => void {
    if (listeners.length === 0) start();
    listeners.push(listener);
    return () => {
      listeners.splice(listeners.indexOf(listener), 1);
    };
  },
};
