/**
 * Everything that changes while the sandbox is used. Each visitor has a world, so that journeys don't share stock,
 * carts or switches. Phones and bare calls use the world named "shared".
 */
export interface ReceivedEvent {
  at: number;
  kind: string;
  payload: unknown;
}

export interface ReceivedRequest {
  at: number;
  service: string;
  method: string;
  path: string;
  status: number;
  /** Header names only: their values are the shopper's. */
  headers: string[];
}

/**
 * "timeout" does nothing; "lost" does everything but never answers. "proxy" answers 504 at once, and the service does
 * its work after the delay.
 */
export const failures = [
  'none',
  'error',
  'timeout',
  'lost',
  'proxy',
  'html',
  'empty',
  'null',
  'cut',
  'nulls',
] as const;
export type Failure = (typeof failures)[number];

/** A fault of the next calls whose path contains a text. */
export interface Fault {
  path: string;
  times: number;
  delay: number;
  failure: Failure;
}

/** Events from outside the app: a pressed link in an e-mail, or a push message. */
export type Arrival =
  | { kind: 'link'; url: string }
  | { kind: 'attributed'; error?: string; params?: Record<string, string | boolean> }
  | { kind: 'push'; title: string; text: string; url: string; campaign: string }
  | { kind: 'inApp'; title: string; text: string; url: string };

export interface ServiceSettings {
  delay: number;
  failure: Failure;
  switches: Record<string, string>;
}

export class World {
  readonly events: ReceivedEvent[] = [];
  readonly requests: ReceivedRequest[] = [];
  readonly faults: Fault[] = [];
  /** What the tables of the services lack. A test that finds a gap fails. */
  readonly gaps = new Set<string>();
  /** Events for the app, kept until it asks for them. */
  readonly arrivals: Arrival[] = [];
  private readonly apps = new Set<(arrival: Arrival) => void>();
  readonly settings = new Map<string, ServiceSettings>();
  private readonly parts = new Map<symbol, unknown>();

  part<T>(key: symbol, make: (world: World) => T): T {
    if (!this.parts.has(key)) this.parts.set(key, make(this));
    return this.parts.get(key) as T;
  }

  settingsOf(service: string): ServiceSettings {
    const settings = this.settings.get(service);
    if (settings) return settings;
    const newSettings: ServiceSettings = { delay: 0, failure: 'none', switches: {} };
    this.settings.set(service, newSettings);
    return newSettings;
  }

  /** Brings something to each running app, or keeps it for the next one to start. */
  bring(arrival: Arrival): void {
    if (this.apps.size === 0) this.arrivals.push(arrival);
    for (const take of this.apps) take(arrival);
  }

  /** Reports all arrivals, earlier ones too, until the app is closed. */
  listen(take: (arrival: Arrival) => void): () => void {
    for (const arrival of this.arrivals.splice(0)) take(arrival);
    this.apps.add(take);
    return () => this.apps.delete(take);
  }

  /** The world as on its first day. */
  reset(): void {
    this.events.length = 0;
    this.requests.length = 0;
    this.faults.length = 0;
    this.gaps.clear();
    this.arrivals.length = 0;
    this.settings.clear();
    this.parts.clear();
  }
}

/** State that a service keeps in each world, made when it is first asked for. */
export function worldState<T>(name: string, make: (world: World) => T): (world: World) => T {
  const key = Symbol(name);
  return (world) => world.part(key, make);
}

const worldsOfPayments = new Map<string, World>();

export const keepWorldOf = (paymentId: string, world: World): void => {
  worldsOfPayments.set(paymentId, world);
};

/** The visitor's world, for pages and calls at another host, which get no cookie. */
export const worldOfPayment = (id = ''): World | undefined => worldsOfPayments.get(id);

const KEPT = 500;

export function keep<T>(list: T[], entry: T): void {
  list.push(entry);
  if (list.length > KEPT) list.splice(0, list.length - KEPT);
}
