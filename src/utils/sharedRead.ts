interface Run<Answer> {
  key: unknown;
  isJoinable: boolean;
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
    const run: Run<Answer> = { key, isJoinable: true, answer: loading };
    const finish = (): Promise<Answer> => {
      run.isJoinable = false;
      return newest && newest !== run && newest.key === key ? newest.answer : loading;
    };
    run.answer = loading.then(finish, finish);
    newest = run;
    return run.answer;
  }

  return {
    read(): Promise<Answer> {
      const key = keyOf();
      return newest?.isJoinable && newest.key === key ? newest.answer : startRead(key);
    },
    /** Running requests may be outdated. */
    changed(): void {
      if (newest) newest.isJoinable = false;
    },
  };
}
