import { useSyncExternalStore } from 'react';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { CartService } from '@/features/cart/services/CartService';
import { sendWaitingRemovals } from '@/features/cart/services/sendWaitingRemovals';
import { I18nService } from '@/i18n/I18nService';
import { messageOf } from '@/store/request';
import { observable } from '@/utils/observable';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { timed } from '@/utils/performance/timed';
import { basketEvents } from '../basketEvents';
import { keyOf } from './lineFacts';

/** Milliseconds in which a removal can be undone. */
export const UNDO_TIME = 5000;

export interface PendingLine {
  key: string;
  line: CartLine;
  /** Saves the article elsewhere first. When that fails, the line stays in the basket. */
  save?: () => Promise<unknown>;
  /** The removal is being sent and can't be undone any more. */
  isSending: boolean;
}

const pending = observable<readonly PendingLine[]>([]);
const timers = new Map<string, ReturnType<typeof setTimeout>>();
const activeRemovals = new Set<Promise<boolean>>();

function stopTimer(key: string): void {
  clearTimeout(timers.get(key));
  timers.delete(key);
}

async function saveElsewhere({ line, save }: PendingLine): Promise<CartLine> {
  await save?.();
  return line;
}

async function saveAndRemove(lines: readonly PendingLine[]): Promise<boolean> {
  const saveResults = await Promise.allSettled(lines.map(saveElsewhere));
  const removedLines = saveResults.flatMap((outcome) =>
    outcome.status === 'fulfilled' ? outcome.value : [],
  );
  const failure = saveResults.find((outcome) => outcome.status === 'rejected');
  const isMove = lines.every(({ save }) => save);
  const remove = () => CartService.remove(removedLines);
  if (removedLines.length > 0) await (isMove ? remove() : timed(PerfBreakPoints.REMOVE_CART, remove));
  for (const line of removedLines) basketEvents.trackRemoval(line);
  if (failure) throw failure.reason;
  AlertHelper.success({
    title: I18nService.t(isMove ? 'checkOut:movedToFavorites' : 'checkOut:removedFromBasket'),
  });
  return true;
}

/** Removes lines at once. Those that can't be removed appear again. */
function removeNow(lines: readonly PendingLine[]): Promise<boolean> {
  const keys = new Set(lines.map(({ key }) => key));
  keys.forEach(stopTimer);
  pending.set(pending.get().map((line) => (keys.has(line.key) ? { ...line, isSending: true } : line)));
  const removal = saveAndRemove(lines)
    .catch((error) => {
      AlertHelper.error({ title: apiErrorMessage(messageOf(error)) });
      return false;
    })
    .finally(() => {
      activeRemovals.delete(removal);
      pending.set(pending.get().filter(({ key }) => !keys.has(key)));
    });
  activeRemovals.add(removal);
  return removal;
}

const isWaiting = ({ isSending }: PendingLine): boolean => !isSending;

/** Removed lines whose removal can still be undone. They are sent to the back end when that time ends. */
export const pendingLines = {
  /** Removes a line, or moves it elsewhere. */
  startRemoval(line: CartLine, save?: PendingLine['save']): void {
    const key = keyOf(line);
    if (pending.get().some((other) => other.key === key)) return;
    sendWaitingRemovals.provide(pendingLines.flush);
    const newLine = { key, line, save, isSending: false };
    pending.set([...pending.get(), newLine]);
    timers.set(
      key,
      setTimeout(() => removeNow([newLine]), UNDO_TIME),
    );
  },
  undo(key: string): void {
    stopTimer(key);
    pending.set(pending.get().filter((line) => line.key !== key || line.isSending));
  },
  /** Sends all waiting removals. False when one has failed. */
  async flush(): Promise<boolean> {
    const waiting = pending.get().filter(isWaiting);
    if (waiting.length > 0) removeNow(waiting);
    return (await Promise.all(activeRemovals)).every(Boolean);
  },
};

export const usePendingLines = (): readonly PendingLine[] =>
  useSyncExternalStore(pending.subscribe, pending.get);
