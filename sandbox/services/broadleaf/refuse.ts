import type { Context } from 'hono';
import { refusalInSuccess } from '../../Refusal';

type Status = 400 | 401 | 403 | 404 | 409 | 415;

/** Calls about codes and signing in have answers of their own, and these types decide what the app does. */
const AGREED =
  /\/(auth|otp)\b|-otp\b|CartError|GUEST_TOKEN_INVALID|STALE_CART_ERROR|PHONE_INVALID|CONTEXT_MISSING/;

/** An error, in the form of the Broadleaf services. Refused changes may have status 200. */
export function refuse(c: Context, status: Status, type: string, title = ''): Response {
  const hasStatus = c.req.method === 'GET' || status !== 400;
  return hasStatus || AGREED.test(`${c.req.path} ${type}`)
    ? c.json({ type, title, status }, status)
    : c.json(refusalInSuccess(title || type));
}
