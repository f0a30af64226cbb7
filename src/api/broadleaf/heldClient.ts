import { ConfigHelper } from '@/config/ConfigHelper';
import { ApiClient } from '../ApiClient';
import { CommerceClient } from '../CommerceClient';
import { BLAPIInterceptor } from './BLAPIInterceptor';
import { BLConstants } from './BLConstants';

const DEFAULT_TIMEOUT = 10_000;

interface HeldClient<Client> {
  instance: Client;
  /** The held one, made when there is none. */
  initInstance(): Client;
  /** Replaces the client, for the present host and time-out. */
  initialize(): Client;
}

interface Settings<Operations> {
  /** The service's entry among the configured time-outs. */
  timeout?: string;
  headers?: () => Record<string, string>;
  operations?: (client: ApiClient) => Operations;
}

function timeoutOf(service = ''): number {
  const { isEnabled, blcRequestTimeoutConfigs } = ConfigHelper.getRequestTimeOutConfiguration().blc;
  return (isEnabled && blcRequestTimeoutConfigs[service]) || DEFAULT_TIMEOUT;
}

const drops: (() => void)[] = [];

/** Called after each load of the configuration, which may change hosts and time-outs. */
export const dropHeldClients = (): void => {
  for (const drop of drops) drop();
};

/** The one client of a Broadleaf service, made when it is first used. */
export function heldClient<Operations extends object = object>({
  timeout,
  headers,
  operations,
}: Settings<Operations>): HeldClient<ApiClient & Operations> {
  let held: (ApiClient & Operations) | undefined;
  drops.push(() => {
    held = undefined;
  });

  const initialize = () => {
    const client = new ApiClient({
      baseUrl: BLConstants.getAppBaseHost(),
      requestTimeout: timeoutOf(timeout),
      headers: headers?.(),
      interceptor: new BLAPIInterceptor(),
      useDefaultHandler: true,
      authHelper: () => CommerceClient.instance.getAuthHelper(),
    });
    held = Object.assign(client, operations?.(client)) as ApiClient & Operations;
    return held;
  };

  const initInstance = () => held ?? initialize();

  return {
    get instance() {
      return initInstance();
    },
    set instance(client) {
      held = client;
    },
    initInstance,
    initialize,
  };
}
