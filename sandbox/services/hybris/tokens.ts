import { type World, worldState } from '../../world';

const HOUR = 3600;

export interface AccessToken {
  access_token: string;
  refresh_token?: string;
  /** Nobody's is a guest's. */
  uid?: string;
  expiresAt: number;
}

interface Ledger {
  access: Map<string, AccessToken>;
  /** Each works once. */
  refresh: Map<string, string>;
}

const ledgerOf = worldState('tokens', (): Ledger => ({ access: new Map(), refresh: new Map() }));

/** The tokens of one world, good at the Hybris and the Broadleaf services alike. */
export const tokensOf = (world: World) => {
  const { access, refresh } = ledgerOf(world);
  return {
    issue(uid?: string): AccessToken & { expires_in: number } {
      const token: AccessToken = {
        access_token: crypto.randomUUID(),
        refresh_token: uid && crypto.randomUUID(),
        uid,
        expiresAt: Date.now() + HOUR * 1000,
      };
      access.set(token.access_token, token);
      if (uid && token.refresh_token) refresh.set(token.refresh_token, uid);
      return { ...token, expires_in: HOUR };
    },
    find(text: string): AccessToken | undefined {
      const token = access.get(text);
      return token && token.expiresAt > Date.now() ? token : undefined;
    },
    /** Whose refresh token it is. It is then used up. */
    redeem(text: string): string | undefined {
      const uid = refresh.get(text);
      refresh.delete(text);
      return uid;
    },
    expireAll(): void {
      for (const token of access.values()) token.expiresAt = 0;
    },
  };
};
