export interface FacebookIdentity {
  /** Empty when the shopper doesn't share it. */
  email: string;
  token: string;
  /** Milliseconds since 1970. */
  issuedAt: number;
  expiryAt: number;
}

/** Apple sends name and address with the first sign-in only. Later the address is in the token. */
export interface AppleIdentity {
  email: string;
  firstName: string;
  fullName: string;
  token: string;
  authorizationCode: string;
}

/** The Apple kit's codes, under the names that callers use. */
export const appleErrorCodes = {
  cancelled: 'CANCELED',
  failed: 'FAILED',
  invalid: 'INVALID_RESPONSE',
  unknown: 'UNKNOWN',
  notHandled: 'NOT_HANDLED',
} as const;

/** The only state of an Apple credential that counts. */
export const appleAuthState = { authorized: 'AUTHORIZED' } as const;

export type SocialSignInCode = (typeof appleErrorCodes)[keyof typeof appleErrorCodes];

export class SocialSignInError extends Error {
  constructor(readonly code: SocialSignInCode) {
    super(`The sign-in ended with ${code}`);
    this.name = 'SocialSignInError';
  }
}
