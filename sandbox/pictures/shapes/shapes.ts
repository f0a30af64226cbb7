/** Every kind of goods that can be drawn, with how it is shown beside its front view. */
import type { Shape } from '../studio/paint';
import { accessories } from './accessories';
import { appliances } from './appliances';
import { bags } from './bags';
import { beauty } from './beauty';
import { bottoms } from './bottoms';
import { decor } from './decor';
import { dresses } from './dresses';
import { electronics } from './electronics';
import { furnitures } from './furniture';
import { gifts } from './gifts';
import { kids } from './kids';
import { kitchen } from './kitchen';
import { shirts } from './shirts';
import { shoes } from './shoes';
import { textiles } from './textiles';

export const shapes = {
  ...shirts,
  ...dresses,
  ...bottoms,
  ...shoes,
  ...bags,
  ...accessories,
  ...beauty,
  ...furnitures,
  ...decor,
  ...kitchen,
  ...kids,
  ...electronics,
  ...textiles,
  ...appliances,
  ...gifts,
} satisfies Record<string, Shape>;

export type ShapeName = keyof typeof shapes;

export const isShape = (name: string): name is ShapeName => Object.hasOwn(shapes, name);

/** The second picture: the garment's back, a pair, the goods with their carton, or their size. */
export type Second = 'back' | 'pair' | 'boxed' | 'measured';
/** Surroundings in which the goods are shown. */
export type Setting = 'rail' | 'plinth' | 'room' | 'table' | 'nursery';

const groups: [Record<string, Shape>, Second, Setting][] = [
  [{ ...shirts, ...dresses, ...bottoms }, 'back', 'rail'],
  [shoes, 'pair', 'plinth'],
  [bags, 'measured', 'plinth'],
  [{ ...accessories, ...beauty }, 'boxed', 'plinth'],
  [furnitures, 'measured', 'room'],
  [{ ...decor, ...textiles }, 'measured', 'room'],
  [kitchen, 'boxed', 'table'],
  [kids, 'boxed', 'nursery'],
  [{ ...electronics, ...appliances }, 'boxed', 'table'],
  [gifts, 'boxed', 'plinth'],
];

const exceptions: Partial<Record<ShapeName, [Second, Setting]>> = {
  bodysuit: ['back', 'nursery'],
  sleepsuit: ['back', 'nursery'],
  vase: ['measured', 'table'],
  flowers: ['measured', 'table'],
  candle: ['boxed', 'table'],
  diffuser: ['boxed', 'table'],
  tray: ['measured', 'table'],
  towels: ['measured', 'table'],
  linen: ['boxed', 'table'],
  tv: ['measured', 'room'],
  fridge: ['measured', 'room'],
  washer: ['measured', 'room'],
  aircon: ['measured', 'room'],
  phone: ['boxed', 'plinth'],
  headphones: ['boxed', 'plinth'],
  earbuds: ['boxed', 'plinth'],
};

export function presentation(shape: ShapeName): { second: Second; setting: Setting } {
  const [second, setting] = exceptions[shape] ??
    groups.find(([group]) => shape in group)?.slice(1) ?? ['boxed', 'table'];
  return { second, setting } as { second: Second; setting: Setting };
}

/**
 * Height of the frame in which shops show the goods, for a width of 1: clothes upright, all else in a square. A
 * taller picture keeps them inside it, so that they are as large on every screen that cuts it to that frame.
 */
export const frameOf = (shape: ShapeName): number => (presentation(shape).second === 'back' ? 1.35 : 1);

/** Real width in centimetres. The height follows from the drawing. */
export const widths: Partial<Record<ShapeName, number>> = {
  sofa: 218,
  cornersofa: 284,
  armchair: 86,
  chair: 48,
  stool: 42,
  diningtable: 180,
  coffeetable: 110,
  sidetable: 45,
  bed: 188,
  wardrobe: 136,
  drawers: 120,
  nightstand: 48,
  tvunit: 180,
  bookcase: 92,
  desk: 120,
  ottoman: 60,
  floorlamp: 42,
  tablelamp: 32,
  pendant: 45,
  rug: 230,
  cushion: 45,
  throw: 130,
  curtain: 280,
  vase: 18,
  flowers: 22,
  mirror: 80,
  frame: 50,
  plant: 60,
  basket: 38,
  clock: 40,
  duvet: 220,
  tray: 42,
  towels: 70,
  tv: 145,
  fridge: 91,
  washer: 60,
  aircon: 92,
  handbag: 28,
  tote: 36,
  crossbody: 24,
  clutch: 25,
  wallet: 19,
  backpack: 30,
  suitcase: 38,
};
