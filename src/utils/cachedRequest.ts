/** Sends one request for each subject and caches the response. Failed requests are repeated. */
export function cachedRequest<Answer>(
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
