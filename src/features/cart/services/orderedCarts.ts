/** Longer than back ends need to close an ordered cart. One whose payment fails after that may be used again. */
const MEMORY_MS = 300_000;

const orderTimes = new Map<string, number>();

/** Carts that were just ordered on this phone. For a moment, the back end may still give them out with their goods. */
export const orderedCarts = {
  add(...ids: string[]): void {
    for (const id of ids) orderTimes.set(id, Date.now());
  },
  forgetAll: (): void => orderTimes.clear(),
  wasOrdered: (id: string): boolean => orderTimes.has(id),
  has: (id: string): boolean => Date.now() - (orderTimes.get(id) ?? 0) < MEMORY_MS,
};
