import { SocialSignIn } from '@/platform/SocialSignIn';
import type { AppleIdentity, FacebookIdentity } from '@/platform/SocialSignInTypes';

/** Message of the error for an account without an e-mail address. */
export const EMAIL_MISSING = 'facebookLoginFailedForEmail';

/** The readable middle part of a signed token. */
function claimsOf(token: string): { email?: string } {
  try {
    return JSON.parse(atob(token.split('.')[1].replaceAll('-', '+').replaceAll('_', '/')));
  } catch {
    return {};
  }
}

/** Accounts are identified by their e-mail address, so a sign-in without one fails. */
function requireEmail<Identity extends { email: string }>(identity: Identity): Identity {
  if (!identity.email) throw new Error(EMAIL_MISSING);
  return identity;
}

/** Identifies the shopper through Facebook or Apple. */
export const socialIdentity = {
  facebook: async (): Promise<FacebookIdentity> => requireEmail(await SocialSignIn.facebook()),
  async apple(): Promise<AppleIdentity> {
    const identity = await SocialSignIn.apple();
    return requireEmail({ ...identity, email: identity.email || (claimsOf(identity.token).email ?? '') });
  },
};
