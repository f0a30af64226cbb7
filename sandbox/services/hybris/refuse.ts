import type { Context } from 'hono';

type Status = 400 | 401 | 403 | 404 | 409;

/** An error, in the form of the Hybris back end. */
export const refuse = (
  c: Context,
  status: Status,
  type: string,
  message = '',
  more: { reason?: string; subject?: string } = {},
) => c.json({ errors: [{ type, message, ...more }] }, status);
