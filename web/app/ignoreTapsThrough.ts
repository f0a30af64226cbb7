/** A press may replace the picture on a control, but the control stays. */
const controlOf = (target: EventTarget | null): Element | null =>
  target instanceof Element ? (target.closest('input, textarea, [tabindex]') ?? target) : null;

/** A new screen does not slide in, but is there at once: the second tap of a double one would press what is on it. */
export function ignoreTapsThrough(): void {
  let tapped: Element | null = null;
  const listen = (event: MouseEvent) => {
    if (event.detail > 1 && !tapped?.checkVisibility()) {
      event.stopPropagation();
      // Nor may the browser act by itself, such as tick a box.
      event.preventDefault();
    } else tapped = controlOf(event.target);
  };
  document.addEventListener('click', listen, { capture: true });
}
