/**
 * A request that can be sent before its screen is rendered. If the screen then asks for the same, it gets that answer;
 * a failed request is repeated.
 */
export function createPreloader<Question, Answer>(send: (request: Question) => Promise<Answer>) {
  const nameOf = (request: Question): string => JSON.stringify(request);
  let preloaded: { name: string; answer: Promise<Answer> } | undefined;
  return {
    preload(request: Question): Promise<Answer> {
      const name = nameOf(request);
      if (preloaded?.name === name) return preloaded.answer;
      const answer = send(request);
      preloaded = { name, answer };
      answer.catch(() => {
        if (preloaded?.answer === answer) preloaded = undefined;
      });
      return answer;
    },
    get(request: Question): Promise<Answer> {
      const lastPreloaded = preloaded;
      preloaded = undefined;
      return lastPreloaded?.name === nameOf(request)
        ? lastPreloaded.answer.catch(() => send(request))
        : send(request);
    },
  };
}
