import type { HttpAnswer, HttpRequest } from './HttpExchangeTypes';

/** A bare HTTP exchange. The sandbox makes it, since a page cannot see redirects and cookies. */
export const HttpExchange = {
  async send(request: HttpRequest): Promise<HttpAnswer> {
    const answer = await fetch('/svc/exchange', { method: 'POST', body: JSON.stringify(request) });
    if (!answer.ok) throw new Error('The call was not passed on');
    return answer.json();
  },
};
