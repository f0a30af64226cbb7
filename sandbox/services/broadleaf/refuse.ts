import type { Context } from 'hono';

type Status = 400 | 401 | 403 | 404 | 409 | 415;

/** An error, in the form of the Broadleaf services. */
export const refuse = (c: Context, status: Status, type: string, title = '') =>
  c.json({ type, title, status }, status);
