import { type World, worldState } from '../world';

const HOUR = 3_600_000;

export type Provider = 'facebook' | 'apple';

export interface Identity {
  provider: Provider;
  /** Empty when the shopper hides it from the shop. */
  email: string;
  firstName: string;
  lastName: string;
  expiresAt: number;
}

const identitiesOf = worldState('social identities', () => new Map<string, Identity>());

/** Owners of the providers' tokens. The back ends ask here, as real ones ask the provider. */
export const socialTokensOf = (world: World) => {
  const identities = identitiesOf(world);
  return {
    issue(token: string, identity: Omit<Identity, 'expiresAt'>): Identity {
      const storedIdentity = { ...identity, expiresAt: Date.now() + HOUR };
      identities.set(token, storedIdentity);
      return storedIdentity;
    },
    find(provider: Provider, token = ''): Identity | undefined {
      const identity = identities.get(token);
      return identity?.provider === provider && identity.expiresAt > Date.now() ? identity : undefined;
    },
  };
};
