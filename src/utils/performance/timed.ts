import { endPerformanceTracking, startPerformanceTracking } from './traces';

/** Measures a call, even a failing one. */
export async function timed<Result>(trace: string, call: () => Promise<Result>): Promise<Result> {
  startPerformanceTracking(trace);
  try {
    return await call();
  } finally {
    endPerformanceTracking(trace);
  }
}
