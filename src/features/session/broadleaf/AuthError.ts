import { apiReports } from '@/api/reportApiFailure';
import { scrub } from '@/utils/scrub';

/** Paths of the authorisation server, behind the app host. */
export const Url = {
  preAuth: 'auth/oauth/authorize',
  login: 'auth/login',
  facebook: 'auth/social/login/facebook',
  apple: 'auth/social/login/apple',
  token: 'auth/oauth/token',
  register: 'auth/register',
  registerSubmit: 'auth/register/submit',
  registerSubmitWithOtp: 'auth/register/v1/submit',
  logout: 'auth/logout',
  resetPassword: 'auth/request-password-reset',
  changePassword: 'auth/change-password',
} as const;

/** Texts for failed steps of the sign-in. */
export const AuthError = {
  WrongCredentials: 'Wrong Credentials',
  InactiveUser: 'User has not verified the email',
  SessionActive: 'User Already signed In',
  StateNotFound: 'State is missing',
  CodeNotFound: 'Code is missing',
  RegisterUrl: 'Error Fetching Registration url',
  RegisterForm: 'Something went wrong, please try again!',
  WeakPassword: 'Weak password, please enter a strong password & try again',
  AlreadyRegistered: 'Already registered with same email',
  TokenResponseError: 'Error Fetching Access token',
  ResetForm: 'Error from reset password request GET call',
  Unknown: 'Something went wrong, please try again!',
  /** The password e-mail wasn't sent, or the password wasn't changed. */
  NotOk: 'notOk',
} as const;
export type AuthErrorName = keyof typeof AuthError;

export class AuthFailure extends Error {
  constructor(
    readonly reason: AuthErrorName,
    /** True if the server refused. Other failures may be temporary, and say nothing about the session. */
    readonly isRefusal = false,
  ) {
    super(AuthError[reason]);
    this.name = 'AuthFailure';
  }
}

/** Reports the failed step to monitoring, without any sent or received data. */
export function trackAuthError(message: string, path: string): void {
  const apiError = { apiName: '', method: '', path, traceId: '', status: 0, errorTypes: [] };
  apiReports.send({ kind: 'apiError', apiError, message: String(scrub(message)) });
}

export function fail(reason: AuthErrorName, reportedPath?: string, isRefusal = false): never {
  if (reportedPath) trackAuthError(AuthError[reason], reportedPath);
  throw new AuthFailure(reason, isRefusal);
}
