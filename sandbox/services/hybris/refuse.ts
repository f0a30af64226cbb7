import type { Context } from 'hono';
import { refusalInSuccess } from '../../Refusal';

type Status = 400 | 401 | 403 | 404 | 409;

/** Types that decide what the app does. They come with an error status. */
const AGREED =
  /^(InvalidToken|Unauthorized|InvalidGrant|UnsupportedGrantType|InvalidClient|InvalidTerritory|Cart|CommerceCartModification|InsufficientStock|DuplicateUid|PasswordMismatch|UnknownIdentifier)Error$/;

/** A GET that changes something. */
const VOUCHER_PATH = '/issueDCNToWallet';

/** An error, in the form of the Hybris back end. Refused changes may have status 200. */
export function refuse(
  c: Context,
  status: Status,
  type: string,
  message = '',
  more: { reason?: string; subject?: string } = {},
): Response {
  const errors = [{ type, message, ...more }];
  const isRead = c.req.method === 'GET' && !c.req.path.endsWith(VOUCHER_PATH);
  // A missing thing is told by its type, whatever the status.
  if (isRead && type.startsWith('Unknown')) return c.json({ errors }, 400);
  if (isRead || status !== 400 || AGREED.test(type)) return c.json({ errors }, status);
  return c.json(more.subject ? { errors } : refusalInSuccess(message));
}
