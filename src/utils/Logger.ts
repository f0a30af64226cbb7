import { scrub } from './scrub';

type Level = 'debug' | 'info' | 'warn' | 'error';

const write =
  (level: Level) =>
  (message: string, ...facts: unknown[]): void => {
    if (!__DEV__ && level !== 'warn' && level !== 'error') return;
    // biome-ignore lint/suspicious/noConsole: this is the one place that writes to it
    console[level](String(scrub(message)), ...facts.map((fact) => scrub(fact)));
  };

/** Logs count as public, so everything is scrubbed first. */
export const Logger = {
  debug: write('debug'),
  info: write('info'),
  warn: write('warn'),
  error: write('error'),
};
