import type { Handset } from '../Handset';
import type { NativeModule } from '../nativeModules';

interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data?: { string?: string; base64?: string };
  responseType: string;
}

/** React Native's HTTP module, which returns responses as events. */
export function networking({ os, network, emit }: Handset): NativeModule {
  async function exchange(id: number, { data, responseType, ...call }: Request): Promise<void> {
    const body = data?.base64 ? Buffer.from(data.base64, 'base64') : data?.string;
    try {
      const answer = await network.exchangeWithCookies({ ...call, body });
      emit('didReceiveNetworkResponse', [id, answer.status, answer.headers, call.url]);
      const text = answer.body.toString(responseType === 'text' ? 'utf8' : 'base64');
      emit('didReceiveNetworkData', [id, text]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  let lastId = 0;
  const onIOS = (request: Request, tellId: (id: number) => void) => {
    lastId += 1;
    tellId(lastId);
    exchange(lastId, request);
  };
  const onAndroid = (
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: Request['data'],
    responseType: string,
  ) => {
    exchange(id, { method, url, headers: Object.fromEntries(headers), data, responseType });
  };
  return { methods: { sendRequest: os === 'ios' ? onIOS : onAndroid } };
}
