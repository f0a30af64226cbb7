/** A hand on a slider asks once, when it rests. */
const REST = 250;

let waiting: { timer: ReturnType<typeof setTimeout>; choose: () => void } | undefined;

/** A choice that changes while the shopper drags. Callers who need it at once can settle it. */
export const restingChoice = {
  wait(choose: () => void): void {
    clearTimeout(waiting?.timer);
    waiting = { choose, timer: setTimeout(restingChoice.settle, REST) };
  },
  settle(): void {
    const last = waiting;
    waiting = undefined;
    clearTimeout(last?.timer);
    last?.choose();
  },
};
