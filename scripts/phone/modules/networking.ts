import type { Handset } from '../Handset';
import type { NativeModule } from '../nativeModules';
import type { Call } from '../network';

interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data?: { string?: string; base64?: string; formData?: { fieldName: string; string: string }[] };
  responseType: string;
}

/** The body as it is sent. The phone writes forms itself. */
function bodyOf({ string, base64, formData }: NonNullable<Request['data']>): Call['body'] {
  if (!formData) return base64 ? Buffer.from(base64, 'base64') : string;
  const form = new FormData();
  for (const part of formData) form.append(part.fieldName, part.string);
  return form;
}

/** React Native's HTTP module, which returns responses as events. */
export function networking({ os, network, emit }: Handset): NativeModule {
  async function exchange(id: number, { data, responseType, ...call }: Request): Promise<void> {
    try {
      const answer = await network.exchangeWithCookies({ ...call, body: data && bodyOf(data) });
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
