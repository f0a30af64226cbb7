import { hostModule } from './hostModule';

interface HostRecorder {
  record(kind: string, payload: string): void;
}

/** What it is told becomes public: callers hand over scrubbed facts only. */
export const AnalyticsRecorder = {
  record: (kind: string, payload: unknown): void =>
    hostModule<HostRecorder>('AnalyticsRecorder')?.record(kind, JSON.stringify(payload ?? null)),
};
