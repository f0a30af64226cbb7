import { find } from '../catalogue/catalogue';
import { service } from '../service';
import { picturesOf } from './search/pictureAddress';

const STYLE = `<style>
  small { letter-spacing: 1px; color: #5c6470 }
  h2 { margin: 4px 0 8px; font-size: 26px; line-height: 1.2 }
  p { margin: 0 0 20px; line-height: 1.5 }
  img { display: block; width: 100%; border-radius: 12px }
  figure { margin: 20px 0 0; border-radius: 12px; background: #f4f4f6 }
  figcaption { padding: 16px; font-weight: 600 }
</style>`;

/** Pages that makers write about their products. Only those of electronics have one. */
export const richContent = service('richContent', 'Pages of makers', [], (app) => {
  app.get('/delivery/webcall/match/:distributor/:language/mpn/:mpn', (c) => {
    const product = find(c.req.param('mpn'))?.product;
    return c.json({ product_id: product?.warrantyYears ? product.id : '' });
  });
  app.get('/delivery/webcall/fetch/:distributor/:language/:id', (c) => {
    const article = find(c.req.param('id'));
    if (!article) return c.json({ event: 'notFound', html: '' });
    const { name, description, brand, highlights } = article.product;
    const language = c.req.param('language') === 'ar' ? 'ar' : 'en';
    const pictures = article.colour.media.flatMap(({ picture }) =>
      picture ? [picturesOf(c.req.url)(picture, 750, 600)] : [],
    );
    const [first, ...others] = pictures;
    const figures = highlights.map((highlight, at) => {
      const picture = others[at] ? `<img src="${others[at]}" alt="">` : '';
      return `<figure>${picture}<figcaption>${highlight[language]}</figcaption></figure>`;
    });
    return c.json({
      event: 'load',
      html: `${STYLE}<small>${brand.name[language]}</small><h2>${name[language]}</h2>
        <p>${description[language]}</p><img src="${first}" alt="">${figures.join('')}`,
    });
  });
});
