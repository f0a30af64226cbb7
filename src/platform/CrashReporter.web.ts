import { sendEvent } from './browser/sendEvent';

/** Treat reports as public: pass scrubbed texts only. */
export const CrashReporter = {
  setAttribute(_name: string, _value: string): void {},
  recordTouch(_label: string): void {},
  report: (error: string, facts: Record<string, unknown> = {}): void =>
    sendEvent('crash', { error, ...facts }),
};
