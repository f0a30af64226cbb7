/**
 * A question that can be asked before the screen that needs its answer is drawn. Whoever takes it gets that answer, if
 * the question is the same; one that did not come is asked for again.
 */
export function askedAhead<Question, Answer>(
  ask: (question: Question) => Promise<Answer>,
  nameOf: (question: Question) => string,
) {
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
