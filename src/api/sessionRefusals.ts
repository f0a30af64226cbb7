import { ApiClientError } from './ApiClientError';
import { classifyStatus } from './classifyFailure';
import { HttpStatusCode } from './HttpStatusCode';

const { BadRequest, Unauthorized, InternalServerError } = HttpStatusCode;

interface Reply {
  status?: number;
  body?: unknown;
}

const matchesBody = (pattern: RegExp, body: unknown): boolean =>
  typeof body === 'string' && pattern.test(body);
/** Some forms tell it only by the name. */
const PASSWORD_FIELD = /<input[^>]*\b(?:type|name)=["']?\w*password/i;

/** The server doesn't accept a password or a code: it says so by its status, or shows its sign-in page again. */
export const isSignInRefused = ({ status = 0, body }: Reply): boolean =>
  status === BadRequest ||
  status === Unauthorized ||
  (status < InternalServerError && matchesBody(PASSWORD_FIELD, body));

const isRefusal = (status = 0): boolean => status >= BadRequest && classifyStatus(status) === 'refused';

/**
 * The server has ended the session, whatever words and status it uses. A lost connection, a fault of the server and a
 * firewall's page say nothing about the session.
 */
export const isSessionRefused = (reply: Reply): boolean =>
  isSignInRefused(reply) || (isRefusal(reply.status) && !matchesBody(/<html/i, reply.body));

/** The reply behind a failed call; empty when none came. */
export const replyOf = (error: unknown): Reply =>
  error instanceof ApiClientError ? { status: error.details.statusCode, body: error.details.original } : {};

/** The back end said no to a renewal. */
export const isRenewalRefused = (error: unknown): boolean => isSessionRefused(replyOf(error));
