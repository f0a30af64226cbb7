import { scrub } from './scrub';

type Level = 'debug' | 'info' | 'warn' | 'error';
type Sink = (level: Level, message: string, facts: unknown[]) => void;

const toConsole: Sink = (level, message, facts) => {
  // biome-ignore lint/suspicious/noConsole: this is the one place that writes to it
  if (__DEV__ || level === 'warn' || level === 'error') console[level](message, ...facts);
};

const sinks = new Set<Sink>([toConsole]);

const write =
  (level: Level) =>
  (message: string, ...facts: unknown[]): void => {
    const clean = String(scrub(message));
    const cleanFacts = facts.map((fact) => scrub(fact));
    for (const sink of sinks) sink(level, clean, cleanFacts);
  };

/** Logs count as public, so everything is scrubbed first. */
export const Logger = {
  debug: write('debug'),
  info: write('info'),
  warn: write('warn'),
  error: write('error'),
  /** Sends every entry to another reader, such as the crash reporter. Returns the function to stop it. */
  addSink(sink: Sink): () => void {
    sinks.add(sink);
    return () => sinks.delete(sink);
  },
};
