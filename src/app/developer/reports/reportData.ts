import { isRecord } from '@/utils/isRecord';

/** Measured milliseconds by the names of their traces. */
export type ReportData = Record<string, number[]>;

/** Measurements that a trace needs before it is reported. */
const THRESHOLD = 10;

const isReport = (value: unknown): value is ReportData =>
  isRecord(value) &&
  Object.values(value).every((times) => Array.isArray(times) && times.every(Number.isFinite));

/** Throws an error with a text for the reader. */
export function readReport(text: string): ReportData {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw new Error('JSON parsing failed.');
  }
  if (!isReport(value)) throw new Error('Invalid JSON file. Please import a valid JSON report.');
  return value;
}

export const averageOf = (times: readonly number[]): number =>
  Math.round(times.reduce((sum, time) => sum + time, 0) / (times.length || 1));

/** The traces that were measured often enough to be reported. */
export const oftenMeasuredTraces = (data: ReportData): ReportData =>
  Object.fromEntries(Object.entries(data).filter(([, times]) => times.length >= THRESHOLD));
