import { sendEvent } from './browser/sendEvent';

/** Recorded data becomes public: callers hand over scrubbed facts only. */
export const AnalyticsRecorder = {
  record: (kind: string, payload: unknown): void => sendEvent(kind, payload),
};
