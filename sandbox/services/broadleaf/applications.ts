/*
 * Lets a caller find the application of a concept in a country by page address, token or id. All
 * three search one list, built once from the concepts, and answer 404 if nothing fits.
 */
import type { Hono } from 'hono';
import { concepts } from '../../catalogue/concepts';
import type { SandboxEnv } from '../../service';
import { refuse } from './refuse';

/** The platform's applications: one for each concept in each country. */
const applications = Object.values(concepts).flatMap(({ code, name, countries }) =>
  countries.map((country) => ({
    id: `${code}-${country}`,
    name: `${name.en} ${country.toUpperCase()}`,
    tenantId: 'VARNEL',
    identifierValue: `/${code}/${country}/`,
  })),
);

export function applicationRoutes(app: Hono<SandboxEnv>): void {
  const path = '/api/tenant/applications';
  app.get(`${path}/by-url`, (c) => {
    // Needs the slashes on both sides: "/zento/kw/women" is found, "/zento/kw" is not.
    const found = applications.find(({ identifierValue }) => c.req.query('url')?.includes(identifierValue));
    return found ? c.json(found) : refuse(c, 404, 'APPLICATION_NOT_FOUND');
  });
  app.post(`${path}/by-token`, async (c) => {
    const { token } = await c.req.json<{ token?: string }>();
    const found = applications.find(({ id }) => id === token);
    return found ? c.json(found) : refuse(c, 404, 'APPLICATION_NOT_FOUND');
  });
  // Stays behind by-url, which would otherwise be read as an id.
  app.get(`${path}/:id`, (c) => {
    const found = applications.find(({ id }) => id === c.req.param('id'));
    return found ? c.json(found) : refuse(c, 404, 'APPLICATION_NOT_FOUND');
  });
}
