const isDrawn = (target: EventTarget | null): boolean =>
  target instanceof Element && target.checkVisibility();

/** A new screen does not slide in, but is there at once: the second tap of a double one would press what is on it. */
export function ignoreTapsThrough(): void {
  let tapped: EventTarget | null = null;
  const listen = (event: MouseEvent) => {
    if (event.detail > 1 && !isDrawn(tapped)) {
      event.stopPropagation();
      // Nor may the browser act by itself, such as tick a box.
      event.preventDefault();
    } else tapped = event.target;
  };
  document.addEventListener('click', listen, { capture: true });
}
