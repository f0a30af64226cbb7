/** Milliseconds in which a page that has just come still grows. */
const GROWING = 3000;

/**
 * What the keyboard has just come to stays in view when something that arrives above pushes it away. Whoever
 * moves the page by hand goes where he likes.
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
