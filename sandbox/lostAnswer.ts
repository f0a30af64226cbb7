/** With this code, the server treats the error as a closed connection and logs no stack. */
const lost = () =>
  Object.assign(new TypeError('The connection was lost'), { code: 'ERR_STREAM_PREMATURE_CLOSE' });

/** A connection that breaks once the answer has begun: before that, a server would still send an error. */
export const lostAnswer = (): Response =>
  new Response(
    new ReadableStream({
      start: (stream) => void setTimeout(() => stream.error(lost()), 20),
    }),
  );
