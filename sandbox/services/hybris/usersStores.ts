/*
 * Answers the shopper's routes about store receipts and the preferred pickup store of a concept.
 * Two small helpers build a reader for the request, one for receipts in its language and one for
 * default stores, and the handlers shape what these return or refuse an unknown key. Concept codes
 * go out in capitals and are lowered when they come in, so a client can send back what it was
 * given.
 */
import type { Context, Hono } from 'hono';
import { isConceptCode } from '../../catalogue/concepts';
import { defaultStoresOf } from '../../people/defaultStores';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { receiptsOf } from '../receipts';
import { picturesOf } from '../search/pictureAddress';
import { storeRecord } from '../storeRecord';
import { needsShopper } from './access';
import { languageOf } from './calls';
import { refuse } from './refuse';
import { USER } from './users';

const PURCHASES = `${USER}/storePurchases`;

/**
 * The type only describes the JSON body, which isn't checked at run time; the handler fills in
 * empty strings for a missing code or name.
 */
interface StoreChoice {
  customerContact?: object;
  conceptCode?: string;
  name?: string;
}

const receipts = (c: Context<SandboxEnv>) =>
  receiptsOf(shopperOf(c)!, { language: languageOf(c), address: picturesOf(c.req.url) });
const defaults = (c: Context<SandboxEnv>) => defaultStoresOf(c.var.world, shopperOf(c)!);

/** Purchases in stores, and pickup stores. */
export function storeRoutes(app: Hono<SandboxEnv>): void {
  app.get(PURCHASES, needsShopper, (c) => {
    const { currentPage = '0', brand } = c.req.query();
    return c.json(receipts(c).page(Number(currentPage), brand));
  });
  app.get(`${PURCHASES}/concepts`, needsShopper, (c) =>
    c.json({ offlineConceptsData: receipts(c).brands() }),
  );
  // Has to stay after the concepts route: Hono tries routes in order, and :number would match
  // 'concepts' too.
  app.get(`${PURCHASES}/:number`, needsShopper, (c) => {
    const receipt = receipts(c).find(c.req.param('number'));
    return receipt ? c.json(receipt) : refuse(c, 404, 'UnknownIdentifierError', 'There is no such receipt');
  });

  app.get(`${USER}/getCustomerDefaultPOS`, needsShopper, (c) => {
    const { brands, chosen } = defaults(c);
    const language = languageOf(c);
    return c.json({
      customerdefaultPOSList: brands().map(({ code, name }) => {
        const store = chosen(code);
        return {
          concept: {
            code: code.toUpperCase(),
            name: name[language],
            imageUrl: `//${c.req.header('host')}/svc/images/concepts/${code}/logo_${language}.png`,
          },
          ...(store && { defaultPOS: storeRecord(store, language) }),
        };
      }),
    });
  });
  app.get(`${USER}/getPOSPerConcept`, needsShopper, (c) => {
    const concept = c.req.query('conceptCode')?.toLowerCase() ?? '';
    if (!isConceptCode(concept)) return refuse(c, 400, 'UnknownIdentifierError', 'There is no such concept');
    const { contact, offered, chosen } = defaults(c);
    // isDefault below compares objects, not codes, so chosen and offered have to hand out the same
    // store object.
    const current = chosen(concept);
    return c.json({
      customerContactData: contact,
      pointOfServicess: offered(concept).map((store) => ({
        ...storeRecord(store, languageOf(c)),
        isDefault: store === current,
      })),
    });
  });
  app.post(`${USER}/updateDefaultPOS`, needsShopper, async (c) => {
    const { customerContact, conceptCode = '', name = '' } = await c.req.json<StoreChoice>();
    const concept = conceptCode.toLowerCase();
    // An unknown concept stops at the first &&, so choose is called with a known code only; a
    // false result from it gives the same 400.
    const isChosen = isConceptCode(concept) && defaults(c).choose(concept, name, customerContact);
    return isChosen
      ? c.json({ status: 'SUCCESS' })
      : refuse(c, 400, 'UnknownIdentifierError', 'The concept has no such store');
  });
}
