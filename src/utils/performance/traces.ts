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

export async function endPerformanceTracking(name: string): Promise<void> {
  const startedAt = openTraces.get(name);
  if (startedAt === undefined) return;
  openTraces.delete(name);
  const duration = Date.now() - startedAt;
  sessionTracker[name] = duration;
  endedTraces.send({ name, duration });
}

export const isTrackingInProgress = (name: string): boolean => openTraces.has(name);

/** Ends it without a record. */
export const cancelTracking = (name: string): boolean => openTraces.delete(name);

export const clearPerformanceTracker = (): void => openTraces.clear();

/** Notes the start-up time that the host has measured. */
export function setBundleStartupTime(milliseconds: number): void {
  sessionTracker[PerfBreakPoints.BUNDLE_STARTUP_TIME] = milliseconds;
}
