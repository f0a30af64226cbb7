import { useSyncExternalStore } from 'react';
import { HybrisUtils } from '@/api/HybrisUtils';
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { Entries } from '@/features/cart/models/Entries';
import { waitingRemovals } from '@/features/cart/services/addInTurn';
import { CartGateway } from '@/features/cart/services/CartGateway';
import { I18nService } from '@/i18n/I18nService';
import { messageOf } from '@/store/request';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { timed } from '@/utils/performance/timed';
import { basketEvents } from './basketEvents';
import { keyOf } from './lineFacts';

/** For so long a shopper may take a line back, in milliseconds. */
export const UNDO_TIME = 5000;

export interface PendingLine {
  key: string;
  line: Entries;
  /** Puts the article where it moves to. When that fails, the line stays in the basket. */
  save?: () => Promise<unknown>;
  /** On its way to the back end: too late to take it back. */
  isLeaving: boolean;
}

let pending: readonly PendingLine[] = [];
const timers = new Map<string, ReturnType<typeof setTimeout>>();
const listeners = new Set<() => void>();
const underWay = new Set<Promise<boolean>>();

function change(next: readonly PendingLine[]): void {
  pending = next;
  for (const listener of listeners) listener();
}

function stopTimer(key: string): void {
  clearTimeout(timers.get(key));
  timers.delete(key);
}

async function leave({ line, save }: PendingLine): Promise<Entries> {
  await save?.();
  return line;
}

async function take(lines: readonly PendingLine[]): Promise<boolean> {
  const saved = await Promise.allSettled(lines.map(leave));
  const leaving = saved.flatMap((outcome) => (outcome.status === 'fulfilled' ? outcome.value : []));
  const failure = saved.find((outcome) => outcome.status === 'rejected');
  const isMove = lines.every(({ save }) => save);
  const remove = () => CartGateway.remove(leaving);
  if (leaving.length > 0) await (isMove ? remove() : timed(PerfBreakPoints.REMOVE_CART, remove));
  for (const line of leaving) basketEvents.removed(line);
  if (failure) throw failure.reason;
  AlertHelper.success({
    title: I18nService.t(isMove ? 'checkOut:movedToFavorites' : 'checkOut:removedFromBasket'),
  });
  return true;
}

/** Takes lines out of the basket at once. Those that cannot go stand there again. */
function send(lines: readonly PendingLine[]): Promise<boolean> {
  const keys = new Set(lines.map(({ key }) => key));
  keys.forEach(stopTimer);
  change(pending.map((line) => (keys.has(line.key) ? { ...line, isLeaving: true } : line)));
  const sent = take(lines)
    .catch((error) => {
      AlertHelper.error({ title: HybrisUtils.apiErrorMessage(messageOf(error)) });
      return false;
    })
    .finally(() => {
      underWay.delete(sent);
      change(pending.filter(({ key }) => !keys.has(key)));
    });
  underWay.add(sent);
  return sent;
}

const isWaiting = ({ isLeaving }: PendingLine): boolean => !isLeaving;

/** Lines that are about to leave the basket. Each waits for a moment in which the shopper may take it back. */
export const pendingLines = {
  /** Removes a line, or moves it elsewhere. */
  start(line: Entries, save?: PendingLine['save']): void {
    const key = keyOf(line);
    if (pending.some((other) => other.key === key)) return;
    waitingRemovals.provide(pendingLines.flush);
    const added = { key, line, save, isLeaving: false };
    change([...pending, added]);
    timers.set(
      key,
      setTimeout(() => send([added]), UNDO_TIME),
    );
  },
  undo(key: string): void {
    stopTimer(key);
    change(pending.filter((line) => line.key !== key || line.isLeaving));
  },
  /** Sends what still waits. Tells whether everything has left that was to leave. */
  async flush(): Promise<boolean> {
    const waiting = pending.filter(isWaiting);
    if (waiting.length > 0) send(waiting);
    return (await Promise.all(underWay)).every(Boolean);
  },
};

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const usePendingLines = (): readonly PendingLine[] => useSyncExternalStore(subscribe, () => pending);
