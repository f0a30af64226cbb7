/**
 * A question that can be sent before its screen is drawn. The screen gets that answer if it asks the same; a failed
 * one is asked again.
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
