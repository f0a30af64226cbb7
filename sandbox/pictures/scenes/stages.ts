/** Banner scenes: a few goods on a coloured stage. Add a row to get a new one. */
import type { ColourKey } from '../../catalogue/colours';
import type { ShapeName } from '../shapes/shapes';
import type { PatternName } from '../studio/patterns';

/** Shape, colour, height against the stage (1 fills it), print. */
export type Piece = [shape: ShapeName, colour: ColourKey, size: number, pattern?: PatternName];

export interface StageSet {
  colour: string;
  /** Clothes on a rail. */
  hang?: Piece[];
  /** Goods on the floor, from the back to the front. */
  stand: Piece[];
  /** A living room wall and floor in place of the studio. */
  room?: boolean;
  night?: boolean;
}

export const stages = {
  'new-season': {
    colour: '#e6c3ad',
    hang: [
      ['wrapdress', 'rust', 0.8],
      ['blazer', 'cream', 0.6],
    ],
    stand: [
      ['handbag', 'tan', 0.3],
      ['heel', 'camel', 0.2],
    ],
  },
  women: {
    colour: '#e3b9b4',
    hang: [
      ['dress', 'rose', 0.74, 'floral'],
      ['blouse', 'ivory', 0.5],
    ],
    stand: [
      ['tote', 'camel', 0.36],
      ['sunglasses', 'black', 0.12],
    ],
  },
  men: {
    colour: '#b9c4cf',
    hang: [
      ['shirt', 'sky', 0.58],
      ['jacket', 'navy', 0.56],
      ['jeans', 'denim', 0.72, 'twill'],
    ],
    stand: [
      ['sneaker', 'white', 0.18],
      ['backpack', 'charcoal', 0.34],
    ],
  },
  modest: {
    colour: '#cbb8a4',
    hang: [
      ['abaya', 'black', 0.86],
      ['kaftan', 'emerald', 0.84],
    ],
    stand: [
      ['clutch', 'gold', 0.17],
      ['attar', 'maroon', 0.24],
    ],
  },
  kids: {
    colour: '#f2cf8d',
    hang: [
      ['hoodie', 'turquoise', 0.5],
      ['tshirt', 'coral', 0.46, 'stripes'],
    ],
    stand: [
      ['scooter', 'mint', 0.5],
      ['teddy', 'camel', 0.4],
      ['ball', 'red', 0.2],
    ],
  },
  toys: {
    colour: '#bcd7d6',
    stand: [
      ['stacker', 'pink', 0.52],
      ['teddy', 'camel', 0.6],
      ['toycar', 'red', 0.28],
      ['blocks', 'blue', 0.36],
    ],
  },
  baby: {
    colour: '#d9dcec',
    stand: [
      ['stroller', 'sage', 0.78],
      ['teddy', 'sand', 0.38],
      ['babybottle', 'sky', 0.3],
    ],
  },
  school: {
    colour: '#a9c3dd',
    stand: [
      ['backpack', 'navy', 0.62],
      ['flask', 'coral', 0.42],
      ['lunchbox', 'yellow', 0.3],
      ['sneaker', 'white', 0.18],
    ],
  },
  living: {
    colour: '#c3cbb8',
    room: true,
    stand: [
      ['floorlamp', 'cream', 0.86],
      ['sofa', 'sage', 0.46],
      ['plant', 'white', 0.44],
      ['coffeetable', 'oak', 0.2],
    ],
  },
  bedroom: {
    colour: '#d5c5c9',
    room: true,
    stand: [
      ['tablelamp', 'blush', 0.36],
      ['bed', 'mauve', 0.56],
      ['nightstand', 'walnut', 0.28],
      ['basket', 'sand', 0.2],
    ],
  },
  dining: {
    colour: '#d8c4a2',
    room: true,
    stand: [
      ['chair', 'olive', 0.52],
      ['diningtable', 'walnut', 0.42],
      ['chair', 'olive', 0.56],
      ['flowers', 'rust', 0.34],
    ],
  },
  kitchen: {
    colour: '#c8d2c6',
    stand: [
      ['coffeemaker', 'red', 0.5],
      ['pot', 'emerald', 0.38],
      ['mug', 'cream', 0.22],
      ['board', 'oak', 0.5],
    ],
  },
  decor: {
    colour: '#dcc0a5',
    stand: [
      ['flowers', 'white', 0.66],
      ['vase', 'rust', 0.44],
      ['candle', 'sage', 0.3],
      ['tray', 'gold', 0.12],
    ],
  },
  beauty: {
    colour: '#edc7c4',
    stand: [
      ['serum', 'brown', 0.52],
      ['jar', 'blush', 0.24],
      ['lipstick', 'red', 0.38],
      ['palette', 'black', 0.4],
    ],
  },
  fragrance: {
    colour: '#d9b8a0',
    stand: [
      ['perfume', 'rose', 0.56],
      ['attar', 'maroon', 0.5],
      ['burner', 'white', 0.46],
    ],
  },
  shoes: {
    colour: '#cfd6c4',
    stand: [
      ['boot', 'tan', 0.46],
      ['sneaker', 'white', 0.27],
      ['runner', 'navy', 0.26],
      ['heel', 'red', 0.28],
    ],
  },
  evening: {
    colour: '#dbb9bd',
    stand: [
      ['heel', 'black', 0.36],
      ['sandal', 'gold', 0.32],
      ['clutch', 'maroon', 0.24],
    ],
  },
  workout: {
    colour: '#b7d0d6',
    stand: [
      ['backpack', 'navy', 0.56],
      ['runner', 'coral', 0.32],
      ['flask', 'mint', 0.4],
      ['runner', 'white', 0.28],
    ],
  },
  leather: {
    colour: '#d6c1a6',
    stand: [
      ['boot', 'brown', 0.52],
      ['loafer', 'black', 0.26],
      ['loafer', 'tan', 0.24],
    ],
  },
  bags: {
    colour: '#dcc3b8',
    stand: [
      ['handbag', 'maroon', 0.52],
      ['tote', 'camel', 0.56],
      ['crossbody', 'black', 0.42],
    ],
  },
  travel: {
    colour: '#a9cdd0',
    stand: [
      ['suitcase', 'teal', 0.78],
      ['backpack', 'sand', 0.5],
      ['sunglasses', 'black', 0.13],
      ['camera', 'black', 0.22],
    ],
  },
  electronics: {
    colour: '#b6bfd3',
    stand: [
      ['tv', 'black', 0.6],
      ['headphones', 'cream', 0.36],
      ['phone', 'blue', 0.42],
      ['speaker', 'teal', 0.34],
    ],
  },
  sound: {
    colour: '#dcc7a8',
    stand: [
      ['speaker', 'black', 0.56],
      ['headphones', 'red', 0.44],
      ['earbuds', 'white', 0.24],
    ],
  },
  desk: {
    colour: '#b9cfc6',
    stand: [
      ['monitor', 'silver', 0.56],
      ['laptop', 'charcoal', 0.4],
      ['tablet', 'blue', 0.36],
      ['mug', 'cream', 0.16],
    ],
  },
  helpers: {
    colour: '#e0c3b4',
    stand: [
      ['coffeemaker', 'red', 0.5],
      ['airfryer', 'charcoal', 0.44],
      ['blender', 'silver', 0.46],
    ],
  },
  appliances: {
    colour: '#cdd5da',
    stand: [
      ['fridge', 'silver', 0.78],
      ['washer', 'white', 0.5],
      ['microwave', 'charcoal', 0.26],
      ['blender', 'silver', 0.34],
    ],
  },
  gaming: {
    colour: '#35304f',
    night: true,
    stand: [
      ['monitor', 'black', 0.56],
      ['headphones', 'purple', 0.36],
      ['gamepad', 'white', 0.26],
      ['speaker', 'fuchsia', 0.3],
    ],
  },
  summer: {
    colour: '#f2d48f',
    hang: [
      ['sundress', 'coral', 0.68],
      ['resort', 'white', 0.5, 'palm'],
    ],
    stand: [
      ['tote', 'turquoise', 0.36],
      ['sandal', 'tan', 0.3],
      ['sunglasses', 'brown', 0.12],
    ],
  },
  ramadan: {
    colour: '#2b3760',
    night: true,
    stand: [
      ['lantern', 'teal', 0.74],
      ['dallah', 'gold', 0.52],
      ['lantern', 'maroon', 0.5],
      ['tray', 'gold', 0.13],
    ],
  },
  eid: {
    colour: '#cfe0cf',
    hang: [
      ['kandura', 'white', 0.84],
      ['kaftan', 'emerald', 0.82],
    ],
    stand: [
      ['giftbox', 'gold', 0.3],
      ['perfume', 'rose', 0.26],
    ],
  },
  sale: {
    colour: '#d95b4a',
    stand: [
      ['giftbox', 'cream', 0.56],
      ['tote', 'yellow', 0.5],
      ['giftbox', 'coral', 0.36],
      ['sneaker', 'white', 0.22],
    ],
  },
  'sale-home': {
    colour: '#d95b4a',
    stand: [
      ['floorlamp', 'cream', 0.82],
      ['armchair', 'yellow', 0.46],
      ['vase', 'white', 0.32],
      ['cushion', 'coral', 0.24],
    ],
  },
  'sale-tech': {
    colour: '#d95b4a',
    stand: [
      ['speaker', 'yellow', 0.42],
      ['phone', 'black', 0.46],
      ['headphones', 'cream', 0.4],
      ['gamepad', 'white', 0.24],
    ],
  },
  gifts: {
    colour: '#c9a5a7',
    stand: [
      ['giftbox', 'maroon', 0.58],
      ['candle', 'cream', 0.36],
      ['giftbox', 'gold', 0.34],
      ['watch', 'brown', 0.36],
    ],
  },
  'gift-cards': {
    colour: '#d8c2a4',
    stand: [
      ['giftcard', 'maroon', 0.46],
      ['giftbox', 'blush', 0.36],
    ],
  },
} satisfies Record<string, StageSet>;

export type Stage = keyof typeof stages;

export const isStage = (name: string): name is Stage => Object.hasOwn(stages, name);
