import type { HttpAnswer, HttpRequest } from './HttpExchangeTypes';
import { hostModule } from './hostModule';

/** A bare HTTP exchange. React Native's own calls would follow redirects and keep cookies. */
export const HttpExchange = {
  async send(request: HttpRequest): Promise<HttpAnswer> {
    const host = hostModule('HttpExchange');
    if (!host) throw new Error('The host offers no plain HTTP');
    return host.send(request);
  },
};
