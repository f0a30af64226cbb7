import { drawMap } from '../map/drawMap';
import { service } from '../service';

const SIZE = 256;
/** Distance that a square reaches into its neighbours. */
const EDGE = 1;
const WEEK = 604_800;

/** The map, in squares: each level has twice as many across as the one before it. */
export const maps = service('maps', 'Map', [], (app) => {
  app.get('/tiles/:language{en|ar}/:level{[0-9]+}/:column{[0-9]+}/:row{[0-9]+}', (c) => {
    const [level, column, row] = [c.req.param('level'), c.req.param('column'), c.req.param('row')].map(
      Number,
    );
    const across = 2 ** level;
    if (level > 19 || column >= across || row >= across) return c.notFound();
    const scale = SIZE * across;
    const side = (SIZE + 2 * EDGE) / scale;
    const view = {
      x: column / across - EDGE / scale,
      y: row / across - EDGE / scale,
      width: side,
      height: side,
    };
    const picture = drawMap({ ...view, scale }, c.req.param('language') as 'en' | 'ar');
    return c.body(picture, 200, {
      'content-type': 'image/svg+xml',
      'cache-control': `public, max-age=${WEEK}`,
    });
  });
});
