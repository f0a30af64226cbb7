interface Run<Answer> {
  key: unknown;
  isJoinable: boolean;
  answer: Promise<Answer>;
}

/**
 * Callers at the same time share one read. After `changed` a new one begins, and whoever waits for an older read gets
 * the answer of the newest: the older one may tell how things were before the change.
 */
export function sharedRead<Answer>(load: () => Promise<Answer>, keyOf: () => unknown) {
  let newest: Run<Answer> | undefined;

  function begin(key: unknown): Promise<Answer> {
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
      return newest?.isJoinable && newest.key === key ? newest.answer : begin(key);
    },
    /** What is under way may be out of date. */
    changed(): void {
      if (newest) newest.isJoinable = false;
    },
  };
}
