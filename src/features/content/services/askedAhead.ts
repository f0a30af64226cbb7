/**
 * A request that can be sent before its screen is rendered. If the screen then asks for the same, it gets that answer;
 * a failed request is repeated.
 */
export function askedAhead<Question, Answer>(ask: (question: Question) => Promise<Answer>) {
  const nameOf = (question: Question): string => JSON.stringify(question);
  let early: { name: string; answer: Promise<Answer> } | undefined;
  return {
    begin(question: Question): Promise<Answer> {
      const name = nameOf(question);
      if (early?.name === name) return early.answer;
      const answer = ask(question);
      early = { name, answer };
      answer.catch(() => {
        if (early?.answer === answer) early = undefined;
      });
      return answer;
    },
    take(question: Question): Promise<Answer> {
      const before = early;
      early = undefined;
      return before?.name === nameOf(question) ? before.answer.catch(() => ask(question)) : ask(question);
    },
  };
}
