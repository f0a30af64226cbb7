import { channel } from '../channel';
import { PerfBreakPoints } from './breakPoints';

/** Starts of the open traces. */
const openTraces = new Map<string, number>();

/** Durations of this run's traces in milliseconds, by name. */
export const sessionTracker: Record<string, number> = {};

/** Reports each finished trace, for testers. */
export const endedTraces = channel<{ name: string; duration: number }>('ended traces');

/** Starts measuring, again if a trace of this name is open. Callers don't have to await it. */
export async function startPerformanceTracking(name: string): Promise<void> {
  openTraces.set(name, Date.now());
}

function recordTrace(name: string, duration: number): void {
  sessionTracker[name] = duration;
  endedTraces.send({ name, duration });
}

export async function endPerformanceTracking(name: string): Promise<void> {
  const startedAt = openTraces.get(name);
  if (startedAt === undefined) return;
  openTraces.delete(name);
  recordTrace(name, Date.now() - startedAt);
}

export const isTrackingInProgress = (name: string): boolean => openTraces.has(name);

/** Ends it without a record. */
export const cancelTracking = (name: string): boolean => openTraces.delete(name);

export const clearPerformanceTracker = (): void => openTraces.clear();

/** Records the start-up time that the host has measured; 0 where it measures none. */
export function setBundleStartupTime(milliseconds: number): void {
  if (milliseconds > 0) recordTrace(PerfBreakPoints.BUNDLE_STARTUP_TIME, milliseconds);
}
