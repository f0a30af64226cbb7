/**
 * Runs steps one at a time, in the order in which they were handed in. A failed step rejects for its own
 * caller only. A step must not wait for another one of the same queue.
 */
export function changeQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(step: () => Result | Promise<Result>): Promise<Result> => {
    const result = last.then(step);
    last = result.catch(() => {});
    return result;
  };
}
