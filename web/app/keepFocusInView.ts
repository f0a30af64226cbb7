/** Milliseconds in which a new page may still grow. */
const GROWING = 3000;

/**
 * Keeps an element that was just focused by keyboard in view when content above it loads. Stops when the user scrolls
 * or presses.
 */
export function keepFocusInView(): void {
  let end = () => {};
  document.addEventListener('focusin', ({ target }) => {
    end();
    const element = target as HTMLElement;
    if (!element.matches(':focus-visible:not([tabindex="-1"])')) return;
    const growth = new ResizeObserver(() => element.scrollIntoView({ block: 'nearest', inline: 'nearest' }));
    for (let around = element.parentElement; around; around = around.parentElement) growth.observe(around);
    const timer = setTimeout(() => end(), GROWING);
    end = () => {
      growth.disconnect();
      clearTimeout(timer);
    };
  });
  for (const move of ['focusout', 'wheel', 'pointerdown']) {
    document.addEventListener(move, () => end(), { passive: true, capture: true });
  }
}
