import type { HttpAnswer, HttpRequest } from './HttpExchangeTypes';
import { hostModule } from './hostModule';

/** One HTTP exchange as it is on the wire. The kit's own calls follow redirects and keep cookies for themselves. */
export const HttpExchange = {
  async send(request: HttpRequest): Promise<HttpAnswer> {
    const host = hostModule('HttpExchange');
    if (!host) throw new Error('The host offers no plain HTTP');
    return host.send(request);
  },
};
