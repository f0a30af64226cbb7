/*
 * Draws single icons, icons on discs and empty-state scenes with colours for particular shops, all
 * at load time. The keys serve as file names, so renaming one renames the picture for whatever
 * looks it up.
 */
import { disc, scene, sign, square } from './pen.mjs';

const DOVRIN = '#7665A0';
const LEGACY = '#1FB9E3';
const BRONZE = '#926846';

const fill = { weight: 'fill' };

/**
 * The ring's radius of 11 plus half its stroke of 2 reaches exactly 12, the edge of the square, so
 * a thicker stroke would be cut off.
 */
const knob = (colour) =>
  square(
    24,
    `<circle cx="12" cy="12" r="11" fill="#fff" stroke="${colour}" stroke-width="2"/><circle cx="12" cy="12" r="4" fill="${colour}"/>`,
  );

/**
 * The soft colour fills the disc and the strong one the icon, which takes 0.56 of the 32 units,
 * about 18.
 */
const delivery = (name, colour, soft) => disc(name, soft, { size: 32, colour, weight: 'fill' });

/** Pictures in the concept's style. Their file names are those of older builds, typing errors included. */
export const themed = {
  tick: disc('check', '#0E9F6E'),
  emptyBasket: scene(['shopping-bag', 'heart']),
  'dv-rebrand-emptyBasket': scene(['shopping-bag', 'heart']),
  freeAssembly: sign('wrench', '#0B7F9B', fill),
  rounded: knob(LEGACY),

  selfAssembly: disc('toolbox', '#FFF5E6', { size: 32, colour: '#B4540A', weight: 'fill' }),

  'gmds-icon-forLegacy': delivery('couch', '#0B7F9B', '#DDF4FA'),
  'gmds-icon-forPW': delivery('couch', '#1A8145', '#DCEDE3'),
  'gmds-icon-forTL': delivery('baby-carriage', '#4E58A9', '#E4E6F4'),
  'ngmds-icon': delivery('package', DOVRIN, '#EFECF5'),
  'ngmds-icon-forLegacy': delivery('t-shirt', '#0B7F9B', '#DDF4FA'),

  inStoreEmpty_zq: scene(['storefront', 'magnifying-glass'], { colour: BRONZE, soft: '#F6ECE2' }),
  inStoreEmpty_legacy: scene(['storefront', 'magnifying-glass']),
};
