import { CredentialStore } from '@/platform/CredentialStore';
import { KeychainStorage } from '@/storage/KeychainStorage';
import { rootSecrets } from '@/storage/rootSecrets';
import { phone } from './phone';
import { sandbox } from './sandbox';

interface Exchange {
  at: number;
  request: string;
  /** Empty until the answer has come. */
  answer: string;
}

const decode = (part: string): string => {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
};

/** Ids, numbers, codes and e-mail addresses in a text: what tells one person, cart or card from another. */
export function idsIn(text: string): string[] {
  const withoutNames = text.replace(/(%[\da-f]{2})+/gi, decode).replace(/"\w+\\?":/g, ' ');
  return (withoutNames.match(/[\p{L}\p{N}@.+_-]{6,}/gu) ?? []).filter((word) => /[\d@]/.test(word));
}

/** Records every request from now on, whole and with its answer. */
export function recordTraffic(): Exchange[] {
  const exchanges: Exchange[] = [];
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    const { method, url, headers } = request;
    const exchange: Exchange = { at: Date.now(), request: '', answer: '' };
    const body = await request.clone().text();
    // Events wait for a quiet moment, and are sent together.
    if (url.endsWith('/svc/events'))
      for (const event of JSON.parse(body))
        exchanges.push({ at: event.at, request: JSON.stringify(event), answer: '' });
    else exchanges.push(exchange);
    exchange.request = `${method} ${url} ${JSON.stringify([...headers])} ${body}`;
    const answer = await fetch(request);
    if (!answer.headers.get('content-type')?.startsWith('image'))
      exchange.answer = await answer.clone().text();
    return answer;
  };
  return exchanges;
}

/** Everything that the phone knows, by its place: the store, and all that is stored. */
export async function readPhone(): Promise<[place: string, content: string][]> {
  const credentials = await Promise.all(
    [...Object.values(KeychainStorage.keys), 'account'].map(async (name) => [
      name,
      await CredentialStore.get(name),
    ]),
  );
  const secrets = await Promise.all(
    Object.entries(rootSecrets).map(async ([name, secret]) => [name, await secret.read()]),
  );
  return [
    ...Object.entries(phone.store.getState()),
    ...Object.entries({ ...localStorage }),
    ...credentials,
    ...secrets,
  ].map(([place, content]) => [place as string, JSON.stringify(content) ?? '']);
}
