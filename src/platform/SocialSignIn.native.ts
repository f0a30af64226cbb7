import { hostModule } from './hostModule';
import {
  type AppleIdentity,
  appleAuthState,
  appleErrorCodes,
  type FacebookIdentity,
  type SocialSignInCode,
  SocialSignInError,
} from './SocialSignInTypes';

const codes: readonly string[] = Object.values(appleErrorCodes);

async function requestIdentity<Identity>(request: Promise<Identity> | undefined): Promise<Identity> {
  if (!request) throw new SocialSignInError('NOT_HANDLED');
  try {
    return await request;
  } catch (error) {
    const { code = '' } = error as { code?: string };
    throw new SocialSignInError(codes.includes(code) ? (code as SocialSignInCode) : 'FAILED');
  }
}

/** The sign-in sheets of the host's Facebook and Apple kits. */
export const SocialSignIn = {
  facebook: (): Promise<FacebookIdentity> => requestIdentity(hostModule('FBLoginManager')?.logIn()),
  async apple(): Promise<AppleIdentity> {
    const { state, ...identity } = await requestIdentity(hostModule('AppleSignIn')?.signIn());
    if (state !== appleAuthState.authorized) throw new SocialSignInError('FAILED');
    return identity;
  },
};
