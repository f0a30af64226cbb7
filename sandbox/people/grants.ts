import { type World, worldState } from '../world';
import type { Provider } from './socialIdentities';

const MINUTE = 60_000;

export interface Grant {
  uid: string;
  clientId: string;
  redirectUri?: string;
  provider?: Provider;
}

const grantsOf = worldState('grants', () => new Map<string, Grant & { expiresAt: number }>());

/** A code that can be exchanged for one token, within a minute and only by the client that asked for it. */
export function issueGrant(world: World, grant: Grant): string {
  const code = crypto.randomUUID();
  grantsOf(world).set(code, { ...grant, expiresAt: Date.now() + MINUTE });
  return code;
}

/** Uses up a grant and returns it. */
export function redeemGrant(world: World, code = ''): Grant | undefined {
  const grants = grantsOf(world);
  const grant = grants.get(code);
  grants.delete(code);
  return grant && grant.expiresAt > Date.now() ? grant : undefined;
}
