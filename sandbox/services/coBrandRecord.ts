import type { Context } from 'hono';
import { openApplication } from '../loyalty/coBrandCard';
import { pagesAt } from '../pages/address';
import type { Account } from '../people/accounts';
import type { SandboxEnv } from '../service';

/** State of the shopper's application for the bank's card, with the address to go on. */
export function coBrandRecord(c: Context<SandboxEnv>, account: Account) {
  const state = openApplication(c.var.world, account);
  if (state !== 'open') return { applicationStatus: state };
  return { applicationStatus: '', applicationURL: `${pagesAt(c.req.url)}/card-bank/${account.id}/1` };
}
