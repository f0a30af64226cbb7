const json = { headers: { 'content-type': 'application/json' } };

/** Broken responses with status 200. */
export const badAnswers: [name: string, answer: () => Response][] = [
  ['an empty body', () => new Response('')],
  ['null', () => new Response('null', json)],
  ['a web page', () => new Response('<!doctype html>', { headers: { 'content-type': 'text/html' } })],
  ['half a body', () => new Response('{"id":"40000001","code":"40', json)],
];
