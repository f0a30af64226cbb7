import type { AttributedLink } from '../AttributedLinksTypes';

/** Events that the sandbox's panel sends to the phone. */
export interface Arrivals {
  link: { url: string };
  attributed: AttributedLink;
  push: { title: string; text: string; url: string; campaign: string };
  inApp: { title: string; text: string; url: string };
}

type Take<Kind extends keyof Arrivals> = (arrival: Arrivals[Kind]) => void;

const takers = new Map<string, Set<Take<never>>>();
/** Events that arrived before there was a listener. */
const waiting = new Map<string, unknown[]>();
let stream: EventSource | undefined;

export function arrive<Kind extends keyof Arrivals>(kind: Kind, arrival: Arrivals[Kind]): void {
  const kindTakers = takers.get(kind);
  if (kindTakers?.size) for (const take of kindTakers) take(arrival as never);
  else waiting.set(kind, [...(waiting.get(kind) ?? []), arrival]);
}

/** Listens for one kind of event. All kinds share one connection, since a browser allows few. */
export function onArrival<Kind extends keyof Arrivals>(kind: Kind, take: Take<Kind>): () => void {
  const kindTakers = takers.get(kind) ?? new Set();
  takers.set(kind, kindTakers.add(take));
  for (const arrival of waiting.get(kind) ?? []) take(arrival as Arrivals[Kind]);
  waiting.delete(kind);

  if (!stream) {
    stream = new EventSource('/svc/phone/stream');
    stream.onmessage = ({ data }) => {
      const { kind: kindOfArrival, ...arrival } = JSON.parse(data);
      arrive(kindOfArrival, arrival);
    };
  }
  return () => {
    kindTakers.delete(take);
    if ([...takers.values()].some(({ size }) => size > 0)) return;
    stream?.close();
    stream = undefined;
  };
}
