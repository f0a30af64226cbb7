/** A press may replace the picture on a control, but the control stays. */
const controlOf = (target: EventTarget | null): Element | null =>
  target instanceof Element ? (target.closest('input, textarea, [tabindex]') ?? target) : null;

/** Ignores the second tap of a double tap if the first has opened a new screen, which it would press. */
export function ignoreTapsThrough(): void {
  let tapped: Element | null = null;
  const listen = (event: MouseEvent) => {
    if (event.detail > 1 && !tapped?.checkVisibility()) {
      event.stopPropagation();
      // Also stops the browser's own action, such as ticking a box.
      event.preventDefault();
    } else tapped = controlOf(event.target);
  };
  document.addEventListener('click', listen, { capture: true });
}
