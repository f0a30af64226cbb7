import type { HttpAnswer, HttpRequest } from './HttpExchangeTypes';

/** One HTTP exchange as it is on the wire. A page may not see that much: the sandbox makes the call for it. */
export const HttpExchange = {
  async send(request: HttpRequest): Promise<HttpAnswer> {
    const answer = await fetch('/svc/exchange', { method: 'POST', body: JSON.stringify(request) });
    if (!answer.ok) throw new Error('The call was not passed on');
    return answer.json();
  },
};
