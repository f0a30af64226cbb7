/** A connection that breaks once the answer has begun: before that, a server would still send an error. */
export const lostAnswer = (): Response =>
  new Response(
    new ReadableStream({
      start: (stream) => void setTimeout(() => stream.error(new TypeError('The connection was lost')), 20),
    }),
  );
