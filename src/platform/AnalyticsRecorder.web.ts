import { sendEvent } from './browser/sendEvent';

/** Treat records as public: pass scrubbed facts only. */
export const AnalyticsRecorder = {
  record: (kind: string, payload: unknown): void => sendEvent(kind, payload),
};
