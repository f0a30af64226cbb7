import type { Context } from 'hono';
import { type CountryCode, countryCodes } from '../../catalogue/concepts';
import type { SandboxEnv } from '../../service';

export type Form = Partial<Record<string, string>>;

/** The fields of a form body; none when the body is something else. */
export const formOf = async (c: Context<SandboxEnv>): Promise<Form> => (await c.req.parseBody()) as Form;

/** "zentoae" is Zento's site in the Emirates. */
export const countryOf = (c: Context<SandboxEnv>): CountryCode =>
  countryCodes.find((code) => code === c.req.param('site')?.slice(-2)) ?? 'ae';
