/** In what a browser's screens differ from those of a phone, and are not to. */

const isDrawn = (target: EventTarget | null): boolean =>
  target instanceof Element && target.getClientRects().length > 0;

/** A covered screen has no size here. Whoever measured it would be told so, and long lists lose their place. */
function keepSizes(): void {
  window.ResizeObserver = class extends ResizeObserver {
    constructor(tell: ResizeObserverCallback) {
      super((entries, observer) => {
        const drawn = entries.filter(({ target }) => isDrawn(target));
        if (drawn.length > 0) tell(drawn, observer);
      });
    }
  };
}

/** A new screen does not slide in, but is there at once: the second tap of a double one would press what is on it. */
function ignoreTapsThrough(): void {
  let tapped: EventTarget | null = null;
  const listen = (event: MouseEvent) => {
    if (event.detail > 1 && !isDrawn(tapped)) event.stopPropagation();
    else tapped = event.target;
  };
  document.addEventListener('click', listen, { capture: true });
}

export function behaveLikePhone(): void {
  keepSizes();
  ignoreTapsThrough();
}
