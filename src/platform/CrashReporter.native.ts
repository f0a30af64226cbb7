import { hostModule } from './hostModule';

const host = () => hostModule('CrashReporter');

/** Treat reports as public: pass scrubbed texts only. */
export const CrashReporter = {
  setAttribute: (name: string, value: string): void => host()?.setAttribute(name, value),
  recordTouch: (label: string): void => host()?.recordTouch(label),
  report: (error: string, facts: Record<string, unknown> = {}): void => host()?.report(error, facts),
};
