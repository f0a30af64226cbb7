/*
 * Answers the calls of an Algolia client from the sandbox's own catalogue. Calls below /1/ first
 * pass a check of application and key. A batch of queries then goes through trial, which may delay
 * or replace the whole answer, and otherwise through ask, one query at a time. Bad index names or
 * filters are thrown as BadFilter and become refusals in onError, while insight events are
 * recorded as kit calls.
 */
import type { Context } from 'hono';
import { takeKitCall } from '../kits/kitCalls';
import { choice, type SandboxEnv, service } from '../service';
import { answer, readParameters } from './search/algoliaQuery';
import { categoryRecord } from './search/categoryRecord';
import { BadFilter } from './search/conditions';
import { readIndexName } from './search/indexNames';
import { picturesOf } from './search/pictureAddress';
import { delayOf, trialWords } from './search/rules';

const APPLICATION = 'SANDBOX001';

interface Query {
  indexName: string;
  params?: string;
}

const refusal = (c: Context, status: 400 | 403 | 404 | 500, message: string) =>
  c.json({ message, status }, status);

function ask(c: Context<SandboxEnv>, { indexName, params = '' }: Query) {
  const index = readIndexName(indexName);
  // Categories can't be searched, only read by code below. onError looks for the words "does not
  // exist" to answer 404 instead of 400, so keep them in this message.
  if (!index || index.kind === 'categories') throw new BadFilter(`Index ${indexName} does not exist`);
  // With 'off' the answer gets no trial; 'control' stands for variant 1 and 'variant' for 2.
  const test = c.var.setting('test');
  return answer({
    world: c.var.world,
    index,
    parameters: readParameters(params),
    address: picturesOf(c.req.url),
    trial: test === 'off' ? undefined : { id: 4711, variant: test === 'control' ? 1 : 2 },
  });
}

/** The delay or failure that a test word in a query asks for. */
async function trial(c: Context<SandboxEnv>, queries: Query[]): Promise<Response | undefined> {
  const texts = queries.map(({ params = '' }) => String(readParameters(params).query ?? '').trim());
  // The longest delay in the batch holds for the whole call, and the 0 covers an empty batch.
  const delay = Math.max(0, ...texts.map(delayOf));
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  // One failing query fails the whole batch, and this goes before the word for an empty answer.
  if (texts.includes(trialWords.fails)) return refusal(c, 500, 'Internal error');
  return texts.includes(trialWords.empty) ? c.json({}) : undefined;
}

/** The search index of products, categories and suggestions. */
export const algolia = service(
  'algolia',
  'Search: Algolia',
  [choice('test', 'A/B test', 'off', 'control', 'variant')],
  (app) => {
    app.use('/1/*', async (c, next) => {
      const application = c.req.header('x-algolia-application-id') ?? c.req.query('x-algolia-application-id');
      const key = c.req.header('x-algolia-api-key') ?? c.req.query('x-algolia-api-key');
      if (application !== APPLICATION || !key) return refusal(c, 403, 'Invalid Application-ID or API key');
      return next();
    });
    app.onError((error, c) => {
      if (!(error instanceof BadFilter)) throw error;
      return refusal(c, /does not exist/.test(error.message) ? 404 : 400, error.message);
    });

    app.post('/1/indexes/*/queries', async (c) => {
      const { requests = [] } = await c.req.json<{ requests?: Query[] }>();
      return (await trial(c, requests)) ?? c.json({ results: requests.map((query) => ask(c, query)) });
    });
    app.get('/1/indexes/:index/:code', (c) => {
      // Records can be read from category indexes only; other indexes get the same 404 as an
      // unknown code.
      const isIndex = readIndexName(c.req.param('index'))?.kind === 'categories';
      const record = isIndex ? categoryRecord(c.req.param('code'), picturesOf(c.req.url)) : undefined;
      return record ? c.json(record) : refusal(c, 404, 'ObjectID does not exist');
    });
    app.post('/1/events', async (c) => {
      const { events = [] } = await c.req.json<{ events?: object[] }>();
      for (const event of events) {
        takeKitCall(c.var.world, { at: Date.now(), kit: 'Insights', operation: 'event', facts: [event] });
      }
      return c.json({ status: 200, message: 'OK' });
    });
  },
);
