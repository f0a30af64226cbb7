import { hostModule } from './hostModule';

/** Treat records as public: pass scrubbed facts only. */
export const AnalyticsRecorder = {
  record: (kind: string, payload: unknown): void =>
    hostModule('AnalyticsRecorder')?.record(kind, JSON.stringify(payload ?? null)),
};
