/*
 * Answers a call for products by id. It checks the concept and the view, takes the shop's entries
 * for that country, and turns each colour it finds into a hit as the current world presents it,
 * with pictures on the call's own host.
 */
import type { Context } from 'hono';
import { find } from '../../catalogue/catalogue';
import { countryCodes, isConceptCode } from '../../catalogue/concepts';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { allEntriesOf, presentEntry } from './entries';
import { hitOf } from './hits';
import { picturesOf } from './pictureAddress';

/** Products picked by their ids, in the form of the search index's hits in no promised order. */
export function productData(c: Context<SandboxEnv>): Response {
  const shop = (c.req.query('concept') ?? '').toLowerCase();
  const country = countryCodes.find((code) => code === c.req.query('viewId'));
  if (!isConceptCode(shop) || !country) return c.json({ message: 'Unknown concept or view' }, 400);
  const entries = allEntriesOf(shop, country);
  const address = picturesOf(c.req.url);
  const ids = (c.req.query('productIds') ?? '').split(',').filter(Boolean);
  return c.json(
    ids.reverse().flatMap((id) => {
      const colour = find(id)?.colour;
      // An id without an entry in this shop and country is left out: flatMap drops the empty list.
      const entry = entries.find((one) => one.colour.id === colour?.id);
      return entry ? hitOf(presentEntry(c.var.world, entry), address, inSecondForm(c.var.world)) : [];
    }),
  );
}
