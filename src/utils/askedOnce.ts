/** Asks once for each subject. Failures are asked again. */
export function askedOnce<Answer>(
  ask: (subject: string) => Promise<Answer>,
): (subject: string) => Promise<Answer> {
  const known = new Map<string, Promise<Answer>>();
  return (subject) => {
    const answer = known.get(subject) ?? ask(subject);
    known.set(subject, answer);
    answer.catch(() => known.delete(subject));
    return answer;
  };
}
