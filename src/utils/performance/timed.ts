import { endPerformanceTracking, startPerformanceTracking } from './traces';

/** Measures a call, also one that fails. */
export async function timed<Result>(trace: string, call: () => Promise<Result>): Promise<Result> {
  startPerformanceTracking(trace);
  try {
    return await call();
  } finally {
    endPerformanceTracking(trace);
  }
}
