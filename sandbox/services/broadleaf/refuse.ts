import type { Context } from 'hono';

type Status = 400 | 401 | 403 | 404 | 409;

/** The body in which the Broadleaf services say no. */
export const refuse = (c: Context, status: Status, type: string, title = '') =>
  c.json({ type, title, status }, status);
