import { type World, worldState } from '../world';
import type { Provider } from './socialIdentities';

const LIFE = 30 * 24 * 60 * 60 * 1000;

export interface SignInSession {
  /** Id of the signed-in shopper. */
  uid?: string;
  provider?: Provider;
  /** The authorise request that led to the login page. */
  pending?: string;
  expiresAt: number;
}

const sessionsIn = worldState('sign-in sessions', () => new Map<string, SignInSession>());

/** Sessions of browsers at the authorisation server, by the id in their cookie. */
export const signInSessionsOf = (world: World) => {
  const sessions = sessionsIn(world);
  return {
    find(id = ''): SignInSession | undefined {
      const session = sessions.get(id);
      return session && session.expiresAt > Date.now() ? session : undefined;
    },
    start(facts: Omit<SignInSession, 'expiresAt'>): string {
      const id = crypto.randomUUID();
      sessions.set(id, { ...facts, expiresAt: Date.now() + LIFE });
      return id;
    },
    end(id = ''): void {
      sessions.delete(id);
    },
    revoke(owner: string): void {
      for (const [id, { uid }] of sessions) if (uid === owner) sessions.delete(id);
    },
  };
};
