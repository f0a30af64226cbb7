interface Run<Answer> {
  key: unknown;
  /** Anything may have changed since an outdated read. */
  state: 'running' | 'done' | 'outdated';
  answer: Promise<Answer>;
}

/**
 * Simultaneous callers share one read. After `changed` a new one starts, and callers of an older read get the newest
 * answer, because the older one may be from before the change.
 */
export function sharedRead<Answer>(load: () => Promise<Answer>, keyOf: () => unknown) {
  let newest: Run<Answer> | undefined;

  function startRead(key: unknown): Promise<Answer> {
    const loading = load();
    const run: Run<Answer> = { key, state: 'running', answer: loading };
    const finish = (state: 'done' | 'outdated') => (): Promise<Answer> => {
      if (run.state === 'running') run.state = state;
      return newest && newest !== run && newest.key === key ? newest.answer : loading;
    };
    run.answer = loading.then(finish('done'), finish('outdated'));
    newest = run;
    return run.answer;
  }

  const readUnless = (...states: Run<Answer>['state'][]): Promise<Answer> => {
    const key = keyOf();
    return newest && newest.key === key && states.includes(newest.state) ? newest.answer : startRead(key);
  };

  return {
    read: () => readUnless('running'),
    /** The newest answer, if this phone has changed nothing since. */
    latest: () => readUnless('running', 'done'),
    changed(): void {
      if (newest) newest.state = 'outdated';
    },
  };
}
