/** Pictures on which goods are marked. */
import { productsIn } from '../../catalogue/catalogue';
import type { Category } from '../../catalogue/categories';
import { bannerName } from '../../pictures/pictureName';
import type { Stage } from '../../pictures/scenes/stages';
import { categoryLink, scene } from './banners';
import { type Edition, image } from './Edition';
import { linkTargetOf } from './linkTargets';
import { sold } from './shelfGoods';

/** Places of the first garments in scenes without room for words. */
const PLACES = [0.21, 0.53];

export function markedScene(edition: Edition, stage: Stage, category: Category) {
  const aim = linkTargetOf(stage, category);
  const goods = sold(productsIn(aim.slice(categoryLink('').length)), edition);
  return {
    ...scene(edition, stage, aim, [750, 576]),
    templateData: undefined,
    mobileImageShoppable: {
      value: {
        image: image(edition, bannerName(stage), 750, 576),
        hotspots: goods.slice(0, PLACES.length).map(({ colours }, at) => ({
          target: colours[0].id,
          points: { x: PLACES[at], y: 0.32 },
        })),
      },
    },
  };
}
