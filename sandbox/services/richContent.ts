import { find } from '../catalogue/catalogue';
import { service } from '../service';
import { picturesOf } from './search/pictureAddress';

/** Pages that makers write about their products. Only those of electronics have one. */
export const richContent = service('richContent', 'Pages of makers', [], (app) => {
  app.get('/delivery/webcall/match/:distributor/:language/mpn/:mpn', (c) => {
    const product = find(c.req.param('mpn'))?.product;
    return c.json({ product_id: product?.warrantyYears ? product.id : '' });
  });
  app.get('/delivery/webcall/fetch/:distributor/:language/:id', (c) => {
    const found = find(c.req.param('id'));
    if (!found) return c.json({ event: 'notFound', html: '' });
    const { name, highlights } = found.product;
    const language = c.req.param('language') === 'ar' ? 'ar' : 'en';
    const picture = picturesOf(c.req.url)(found.colour.media[0]?.picture ?? '', 750, 500);
    const points = highlights.map((highlight) => `<li>${highlight[language]}</li>`).join('');
    return c.json({
      event: 'load',
      html: `<h2>${name[language]}</h2><img src="${picture}"><ul>${points}</ul>`,
    });
  });
});
