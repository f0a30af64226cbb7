/*
 * Draws pictures on request. Routes turn a path into a picture name and a size, and answer checks
 * the name before renderPicture makes a PNG; category icons, partner logos and brand strips skip
 * that and go out as SVG. Sizes follow the route: banner addresses carry theirs in the file name
 * and query, goods take w and h, and configured files have fixed ones. Drawn answers of both kinds
 * may be cached for a week.
 */
import { type ConceptCode, concepts, isConceptCode } from '../catalogue/concepts';
import { parsePictureName } from '../pictures/parsePictureName';
import {
  BANK_CARD,
  bannerName,
  parseFileName,
  SHORT_ADDRESS,
  swatchName,
  wordmarkName,
} from '../pictures/pictureName';
import { renderPicture } from '../pictures/renderPicture';
import { brandStrip } from '../pictures/scenes/brandStrip';
import { categoryIcon } from '../pictures/scenes/categoryIcon';
import { partnerLogo } from '../pictures/scenes/partnerLogo';
import { service } from '../service';

interface Size {
  width: number;
  height: number;
}

/** Pictures named in the configuration, with their drawings. */
const FILES: Record<string, [name: string, width: number, height: number]> = {
  'campaigns/scratch-and-win.png': [bannerName('gifts'), 750, 576],
  'campaigns/gift-card.png': [bannerName('gift-cards'), 750, 420],
  'gift-cards/card.png': ['giftcard_maroon_plain_front', 600, 380],
  'help/short-national-address.png': [SHORT_ADDRESS, 750, 860],
  'ovanti/phone.png': ['phone_blue_plain_front', 600, 600],
  'ovanti/co-brand-card.png': [BANK_CARD, 600, 380],
  'ovanti/co-brand-background.png': [swatchName({ ink: 'navy', pattern: 'plain' }), 750, 420],
};

const PHONE = 390;
const AS_DRAWN = 750;

/** Width of a picture for its layout's template, whose name ends in the number of columns. */
function widthFor(query: string): number {
  // An underscore stands for the decimal point: tc-3_5 means 3.5 columns, so 390 / 3.5 gives 112
  // after rounding up, and 223 with -2x. An explicit w overrides both; without a match the picture
  // takes one column, 390 wide.
  const [, columns, double] = /\$banimg-m-tc-(\d(?:_\d+)?)(-2x)?/.exec(query) ?? [];
  const requestedWidth = /[?&]w=(\d+)/.exec(query)?.[1];
  if (requestedWidth) return Number(requestedWidth);
  const wide = PHONE / (Number(columns?.replace('_', '.')) || 1);
  return Math.ceil(wide * (double || query.includes('-2x') ? 2 : 1));
}

/** Size of the answer: in the file's proportions, and never larger. */
function sizeFor({ width, height }: Size, query: string): Size {
  // A 750 × 576 banner asked for at 390 becomes 390 × 300, as 299.52 is rounded; a request for 900
  // stays at 750.
  const drawnWidth = Math.min(width, widthFor(query));
  return { width: drawnWidth, height: Math.round((drawnWidth * height) / width) };
}

/** The picture service. It draws any picture with a known name. */
export const images = service('images', 'Pictures', [], (app) => {
  const answer = async (name: string, size: Size) => {
    // Names that can't be parsed end here with 404, so renderPicture isn't called for them.
    if (!parsePictureName(name)) return new Response('There is no such picture', { status: 404 });
    const png = await renderPicture(name, size);
    return new Response(new Uint8Array(png), {
      headers: { 'content-type': 'image/png', 'cache-control': 'public, max-age=604800' },
    });
  };

  app.get('/i/:endpoint/:name', (c) => {
    const { name } = c.req.param();
    // A name that parseFileName can't read is taken whole as the picture's name, at 750 × 750.
    const file = parseFileName(name) ?? { picture: name, width: AS_DRAWN, height: AS_DRAWN };
    return answer(file.picture, sizeFor(file, new URL(c.req.url).search));
  });
  /** Goods, in any size that is asked for. */
  app.get('/:name', (c) => {
    // A missing, zero or non-numeric w gives 400, and without h the height is then 400 × 1.5 =
    // 600.
    const width = Number(c.req.query('w')) || 400;
    return answer(c.req.param('name'), { width, height: Number(c.req.query('h')) || width * 1.5 });
  });
  app.get('/concepts/:concept/:file', (c) => {
    const { concept } = c.req.param();
    if (!isConceptCode(concept)) return c.notFound();
    return answer(wordmarkName(concepts[concept as ConceptCode].code), { width: 480, height: 160 });
  });
  const drawing = (svg: string) =>
    new Response(svg, {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=604800' },
    });
  app.get('/offer-categories/:code', (c) => {
    const icon = categoryIcon(c.req.param('code'));
    return icon ? drawing(icon) : c.notFound();
  });
  app.get('/offer-partners/:name', (c) => drawing(partnerLogo(c.req.param('name'))));
  // The strips of brands move the other way in Arabic.
  app.get('/brands/:strip{(?:left|right)_(?:en|ar)}', (c) => {
    // left_en stays left, left_ar becomes right and right_ar becomes left.
    const [side, language] = c.req.param('strip').split('_');
    return drawing(brandStrip((side === 'left') === (language === 'en') ? 'left' : 'right'));
  });
  // Registered last, since its two open segments would also match the offer and brand paths.
  app.get('/:folder/:file', (c) => {
    const { folder, file } = c.req.param();
    const picture = FILES[`${folder}/${file}`];
    return picture ? answer(picture[0], { width: picture[1], height: picture[2] }) : c.notFound();
  });
});
