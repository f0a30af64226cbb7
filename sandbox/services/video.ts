import { readFile } from 'node:fs/promises';
import { parsePictureName } from '../pictures/parsePictureName';
import { service } from '../service';

const films = ['launch', 'banner'];

/** Browsers request films in pieces, and refuse to play those that only come whole. */
function piece(film: Uint8Array<ArrayBuffer>, range: string | undefined): Response {
  const headers = { 'content-type': 'video/mp4', 'accept-ranges': 'bytes' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from) return new Response(film, { headers });
  const start = Number(from);
  const end = Math.min(to ? Number(to) : Number.POSITIVE_INFINITY, film.length - 1);
  return new Response(film.slice(start, end + 1), {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${start}-${end}/${film.length}` },
  });
}

/** Short silent films: one for the launch, and one for all other places. */
export const video = service('video', 'Videos', [], (app) => {
  app.get('/:file{v/.+|.+\\.mp4}', async (c) => {
    const name = c.req.param('file').replace(/^v\/|\.mp4$/g, '');
    // A product's film bears the name of its first picture.
    const film = films.find((known) => known === name) ?? (parsePictureName(name) && 'banner');
    if (!film) return c.notFound();
    const file = new URL(`./video/${film}.mp4`, import.meta.url);
    return piece(new Uint8Array(await readFile(file)), c.req.header('range'));
  });
});
