/*
 * Answers the sync and partner calls alike: the call is first recorded through takeKitCall with
 * its query, then gets 204 while offNet is on, otherwise an empty object.
 */
import { takeKitCall } from '../kits/kitCalls';
import { off, service } from '../service';

/** Matches phones with the audiences of advertisers. */
export const identity = service(
  'identity',
  'Identity partner',
  [off('offNet', 'The phone is in another network')],
  (app) => {
    for (const operation of ['sync', 'partner']) {
      app.get(`/${operation}`, (c) => {
        takeKitCall(c.var.world, { at: Date.now(), kit: 'Identity', operation, facts: [c.req.query()] });
        return c.var.isOn('offNet') ? c.body(null, 204) : c.json({});
      });
    }
  },
);
