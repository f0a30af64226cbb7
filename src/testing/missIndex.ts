import { sandbox } from './sandbox';

/** Lets the search engine lack the indices that have this in their names. */
export function missIndex(part: string): void {
  const { fetch } = sandbox;
  sandbox.fetch = async (request) =>
    (await request.clone().text()).includes(part)
      ? Response.json({ message: 'Index does not exist', status: 404 }, { status: 404 })
      : fetch(request);
}
