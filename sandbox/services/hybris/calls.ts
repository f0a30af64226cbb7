import type { Context, MiddlewareHandler } from 'hono';
import { type ConceptCode, type CountryCode, concepts, isConceptCode } from '../../catalogue/concepts';
import type { Language } from '../../catalogue/types';
import type { SandboxEnv } from '../../service';
import { refuse } from './refuse';

export type Form = Partial<Record<string, string>>;

/** The fields of a form body; none when the body is something else. */
export const formOf = async (c: Context<SandboxEnv>): Promise<Form> => (await c.req.parseBody()) as Form;

/** "zentoae" is Zento's site in the Emirates. */
const isSite = (site: string): boolean => {
  const concept = site.slice(0, -2);
  return isConceptCode(concept) && concepts[concept].countries.some((country) => country === site.slice(-2));
};

/** Refuses paths with an unknown site or language. */
export const needsSite: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  const [, site, language] = /\/v[23]\/([^/]+)\/([^/]+)/.exec(c.req.path) ?? [];
  if (!site || !isSite(site))
    return refuse(c, 400, 'InvalidResourceError', `Base site ${site} doesn't exist`);
  return language === 'en' || language === 'ar'
    ? next()
    : refuse(c, 400, 'InvalidResourceError', `Language ${language} is not supported`);
};

export const conceptOf = (c: Context<SandboxEnv>): ConceptCode =>
  c.req.param('site')!.slice(0, -2) as ConceptCode;

export const countryOf = (c: Context<SandboxEnv>): CountryCode =>
  c.req.param('site')!.slice(-2) as CountryCode;

export const languageOf = (c: Context<SandboxEnv>): Language => c.req.param('language') as Language;
