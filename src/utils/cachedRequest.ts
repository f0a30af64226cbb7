/** Sends one request for each subject and caches the response. Failed requests are repeated. */
export function cachedRequest<Data>(
  request: (subject: string) => Promise<Data>,
): (subject: string) => Promise<Data> {
  const responses = new Map<string, Promise<Data>>();
  return (subject) => {
    const response = responses.get(subject) ?? request(subject);
    responses.set(subject, response);
    response.catch(() => responses.delete(subject));
    return response;
  };
}
