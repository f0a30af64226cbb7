import { hostModule } from './hostModule';

/** Recorded data becomes public: callers hand over scrubbed facts only. */
export const AnalyticsRecorder = {
  record: (kind: string, payload: unknown): void =>
    hostModule('AnalyticsRecorder')?.record(kind, JSON.stringify(payload ?? null)),
};
