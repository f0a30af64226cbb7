import type { Context } from 'hono';
import type { SandboxEnv } from '../../service';
import { answer, readParameters } from './algoliaQuery';
import { categoryRecord } from './categoryRecord';
import { BadFilter, type Condition, numericCondition } from './conditions';
import { readIndexName } from './indexNames';
import { picturesOf } from './pictureAddress';
import { delayOf, trialWords } from './rules';

interface MapperRequest {
  requests?: { indexName: string; params?: string }[];
  header?: { url?: string };
  /** Puts sponsored products first. */
  queryFcc?: boolean;
}

/** Categories that a rule of this engine fills. Only this engine knows their codes. */
export const shelvesIn = (text: string): string => text.replace(/dyn-/g, 'znedits-season-');

const DAYS = /^\s*(?:onlineDate|onlineDays)\s*:\s*(\d+)\s*$/;

/** New arrivals are counted in days here. */
function dayOrNumber(text: string): Condition {
  const days = DAYS.exec(text);
  return days ? ({ numbers }) => numbers.onlineDays <= Number(days[1]) : numericCondition(text);
}

const isSponsored = (hit: object): boolean => (hit as { isSponsored?: boolean }).isSponsored === true;

const isDepartment = ([value]: [string, number]): boolean => !value.split('#')[0].includes('-');

/** Searches offer departments only, because the app shows every category it gets. */
const departmentsOnly = (facets: Record<string, Record<string, number>>) =>
  Object.fromEntries(
    Object.entries(facets).map(([name, counts]) => [
      name,
      name.startsWith('categoryFacetValue')
        ? Object.fromEntries(Object.entries(counts).filter(isDepartment))
        : counts,
    ]),
  );

/** Takes queries for the other index, and answers in its form, with the category's record added. */
export async function mapperAnswer(c: Context<SandboxEnv>): Promise<Response> {
  const { requests = [], header, queryFcc } = await c.req.json<MapperRequest>();
  const address = picturesOf(c.req.url);
  const queries = requests.map(({ indexName, params = '' }) => ({
    indexName,
    parameters: readParameters(shelvesIn(params)),
  }));
  const texts = queries.map(({ parameters }) => String(parameters.query ?? '').trim());
  const delay = Math.max(0, ...texts.map(delayOf));
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  if (texts.includes(trialWords.fails)) return c.json({ message: 'Internal error' }, 500);
  if (texts.includes(trialWords.empty)) return c.json({});

  const results = queries.map(({ indexName, parameters }) => {
    const index = readIndexName(indexName);
    if (!index) throw new BadFilter(`Index ${indexName} does not exist`);
    const result = answer({
      world: c.var.world,
      index,
      parameters,
      address,
      readNumeric: dayOrNumber,
    });
    const isFirst = queryFcc || c.var.setting('sponsored') === 'on';
    if (isFirst) result.hits.sort((a, b) => Number(isSponsored(b)) - Number(isSponsored(a)));
    const isWithin = /allCategories:(?!znedits-season-)/.test(JSON.stringify(parameters.facetFilters ?? ''));
    return isWithin || !('facets' in result) ? result : { ...result, facets: departmentsOnly(result.facets) };
  });
  const [, code = ''] = /\/c\/([^/?#]+)/.exec(header?.url ?? '') ?? [];
  return c.json({ results, category: categoryRecord(code, address) });
}
