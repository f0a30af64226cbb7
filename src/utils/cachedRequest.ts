/** Sends one request for each subject and caches the response. Failed requests are repeated. */
export function cachedRequest<Answer>(
  request: (subject: string) => Promise<Answer>,
): (subject: string) => Promise<Answer> {
  const answers = new Map<string, Promise<Answer>>();
  return (subject) => {
    const answer = answers.get(subject) ?? request(subject);
    answers.set(subject, answer);
    answer.catch(() => answers.delete(subject));
    return answer;
  };
}
