/** Milliseconds without a change after which the choice is applied. */
const DELAY_MS = 250;

let pendingChoice: { timer: ReturnType<typeof setTimeout>; choose: () => void } | undefined;

/** Applies a choice once it stops changing, as on a slider. `applyNow` applies it at once. */
export const delayedChoice = {
  schedule(choose: () => void): void {
    clearTimeout(pendingChoice?.timer);
    pendingChoice = { choose, timer: setTimeout(delayedChoice.applyNow, DELAY_MS) };
  },
  applyNow(): void {
    const last = pendingChoice;
    pendingChoice = undefined;
    clearTimeout(last?.timer);
    last?.choose();
  },
};
