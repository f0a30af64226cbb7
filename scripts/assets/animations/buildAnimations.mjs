import { join } from 'node:path';
import { ASSETS, write } from '../paths.mjs';
import { checkOut } from './checkOut.mjs';
import { confetti } from './confetti.mjs';
import { savedHeart } from './hearts.mjs';
import { pulse } from './pulse.mjs';

export async function buildAnimations() {
  const documents = {
    checkOutDv: await checkOut('check-out-dovrin', { colour: '#7665A0', soft: '#EFECF5', brand: 'dovrin' }),
    checkOutZento: await checkOut('check-out-zento', { colour: '#303AB2', soft: '#E8EAF7', brand: 'zento' }),
    pulse,
    confetti,
    wishlist_animation_dv: savedHeart('saved-dovrin', '#7665A0'),
    wishlist_animation_zento: savedHeart('saved-zento', '#303AB2'),
    wishlist_animation_legacy: savedHeart('saved', '#C5283D'),
  };
  for (const [name, document] of Object.entries(documents)) {
    write(join(ASSETS, `animations/${name}.json`), `${JSON.stringify(document)}\n`);
  }
}
