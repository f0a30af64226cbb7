import type { CountryCode } from '../catalogue/concepts';
import { type World, worldState } from '../world';

const HOUR = 3600;

export interface AccessToken {
  access_token: string;
  refresh_token?: string;
  /** Id of the shopper; undefined for a guest. */
  uid?: string;
  /** The country of the shop that it was given for, where no call names it. */
  country?: CountryCode;
  expiresAt: number;
}

interface Ledger {
  access: Map<string, AccessToken>;
  /** Refresh tokens, each of which works once. */
  refresh: Map<string, string>;
  areEnded: boolean;
}

const ledgerOf = worldState(
  'tokens',
  (): Ledger => ({
    access: new Map(),
    refresh: new Map(),
    areEnded: false,
  }),
);

/** The tokens of one world, valid at the Hybris and the Broadleaf services. */
export const tokensOf = (world: World) => {
  const ledger = ledgerOf(world);
  const { access, refresh } = ledger;
  return {
    issue(uid?: string, country?: CountryCode): AccessToken & { expires_in: number } {
      const token: AccessToken = {
        access_token: crypto.randomUUID(),
        refresh_token: uid && crypto.randomUUID(),
        uid,
        country,
        expiresAt: Date.now() + HOUR * 1000,
      };
      access.set(token.access_token, token);
      if (uid && token.refresh_token) refresh.set(token.refresh_token, uid);
      return { ...token, expires_in: HOUR };
    },
    hasIssued: (text: string): boolean => access.has(text),
    find(text: string): AccessToken | undefined {
      const token = access.get(text);
      return token && token.expiresAt > Date.now() ? token : undefined;
    },
    /** Returns the owner of a refresh token, which is used up by this. */
    redeem(text: string): string | undefined {
      const uid = refresh.get(text);
      refresh.delete(text);
      return uid;
    },
    /** A new password ends all sessions of its shopper. */
    revoke(owner: string): void {
      for (const token of access.values()) if (token.uid === owner) token.expiresAt = 0;
      for (const [text, uid] of refresh) if (uid === owner) refresh.delete(text);
    },
    /** When this turns true, all tokens expire that exist then; later ones are valid. */
    end(isWanted: boolean): void {
      if (isWanted && !ledger.areEnded) for (const token of access.values()) token.expiresAt = 0;
      ledger.areEnded = isWanted;
    },
  };
};
