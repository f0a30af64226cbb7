/**
 * A browser tells whoever measures that what is covered has no size, and long lists lose their place. On a phone
 * a covered screen keeps its sizes.
 */
export function keepCoveredScreens(): void {
  const isDrawn = ({ target }: ResizeObserverEntry) => target.getClientRects().length > 0;
  window.ResizeObserver = class extends ResizeObserver {
    constructor(tell: ResizeObserverCallback) {
      super((entries, observer) => {
        const drawn = entries.filter(isDrawn);
        if (drawn.length > 0) tell(drawn, observer);
      });
    }
  };
}
