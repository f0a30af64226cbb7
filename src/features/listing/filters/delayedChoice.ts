/** Milliseconds without a change after which the choice is applied. */
const REST = 250;

let waiting: { timer: ReturnType<typeof setTimeout>; choose: () => void } | undefined;

/** Applies a choice once it stops changing, as on a slider. `settle` applies it at once. */
export const delayedChoice = {
  wait(choose: () => void): void {
    clearTimeout(waiting?.timer);
    waiting = { choose, timer: setTimeout(delayedChoice.settle, REST) };
  },
  settle(): void {
    const last = waiting;
    waiting = undefined;
    clearTimeout(last?.timer);
    last?.choose();
  },
};
