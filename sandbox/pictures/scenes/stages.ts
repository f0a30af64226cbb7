/** Banner scenes: a few goods on a coloured stage. Add a row to get a new one. */
import type { ColourKey } from '../../catalogue/colours';
import type { ShapeName } from '../shapes/shapes';
import { lightnessOf } from '../studio/colour';
import type { PatternName } from '../studio/patterns';

/**
 * Holds the contents of the banner scenes as plain data, with the small tests that go with them.
 * Each row of stages is a StageSet: a ground colour, the goods that stand and, where wanted, goods
 * that hang and the flags room and night. Goods are written through the helper a, which turns its
 * short arguments into a Piece. Nothing is drawn here. The keys of the table become the type
 * Stage, isStage checks a plain string against them, and isDark works from the colour of a row.
 */
export interface Piece {
  /**
   * The compiler checks the name, so a good has to exist as a shape before a scene can use it. A
   * shape may come twice in one list, as the two olive chairs of dining do, so it cannot identify
   * a piece.
   */
  shape: ShapeName;
  /**
   * A key of the colour catalogue, not a hex value, unlike the colour of a StageSet.
   */
  colour: ColourKey;
  /** Height against the other goods of its scene. */
  size: number;
  /**
   * Left out for most goods, in which case it is undefined. It names a pattern such as floral or
   * twill, and the colour is still required beside it.
   */
  pattern?: PatternName;
}

/**
 * Only colour and stand are required. Code that reads a row has to cope with no hang list at all,
 * as in toys or kitchen, and has to take a missing room or night as no, since the rows leave these
 * flags out instead of writing false.
 */
export interface StageSet {
  /**
   * A hex string. isDark decides from this value alone, so a new shade that crosses its limit of
   * 0.6 also changes whether the words on the banner are white.
   */
  colour: string;
  /** Clothes on a rail, or in a room what is on its wall. */
  hang?: Piece[];
  /** Goods on the ground, from the back to the front. */
  stand: Piece[];
  /** A living room in place of the studio. */
  room?: boolean;
  /**
   * Set for gaming and ramadan. It is separate from isDark, which does not look at it: the sale
   * rows carry white words without being night scenes, so neither can stand in for the other.
   */
  night?: boolean;
}

/**
 * Shorthand that keeps a scene readable on a few lines. The order is shape, colour key, size,
 * pattern: a('dress', 'rose', 78, 'floral'). Without a fourth argument the pattern key is still
 * there with the value undefined, so test its value and not whether the key exists.
 */
const a = (shape: ShapeName, colour: ColourKey, size: number, pattern?: PatternName): Piece => ({
  shape,
  colour,
  size,
  pattern,
});

/** Dark enough for white words. */
const SALE = '#b8382f';

/**
 * satisfies checks every row against StageSet but keeps the exact keys, which the type Stage
 * needs; an annotation of Record<string, StageSet> would widen Stage to string. The price is that
 * a row picked by a Stage has a union type in which some members lack hang, so treat it as a
 * StageSet before reading optional fields. Sizes only compare within one row: in women the dress
 * at 78 is to be 3.25 times as high as the heel at 24. In stand, a piece moved later in the list
 * comes further to the front. All the sale rows share SALE, so changing it recolours them
 * together.
 */
export const stages = {
  'new-season': {
    colour: '#e6c3ad',
    hang: [a('wrapdress', 'rust', 80), a('blazer', 'cream', 62), a('trousers', 'camel', 76)],
    stand: [a('heel', 'camel', 24), a('handbag', 'tan', 36)],
  },
  women: {
    colour: '#e3b9b4',
    hang: [a('dress', 'rose', 78, 'floral'), a('blouse', 'ivory', 52), a('skirt', 'mauve', 60)],
    stand: [a('heel', 'maroon', 24), a('tote', 'camel', 42)],
  },
  men: {
    colour: '#b9c4cf',
    hang: [a('jacket', 'navy', 62), a('jeans', 'denim', 84, 'twill'), a('shirt', 'sky', 62)],
    stand: [a('backpack', 'charcoal', 40), a('sneaker', 'white', 22)],
  },
  modest: {
    colour: '#cbb8a4',
    hang: [a('abaya', 'black', 88), a('kaftan', 'emerald', 84), a('maxidress', 'rose', 86)],
    stand: [a('clutch', 'gold', 20), a('attar', 'maroon', 30)],
  },
  girls: {
    colour: '#f0c4cd',
    hang: [
      a('sundress', 'fuchsia', 66, 'dots'),
      a('cardigan', 'lilac', 48),
      a('miniskirt', 'denim', 36, 'twill'),
    ],
    stand: [a('backpack', 'pink', 34), a('doll', 'coral', 36), a('flat', 'rose', 22)],
  },
  boys: {
    colour: '#a9cfd6',
    hang: [a('hoodie', 'orange', 54), a('joggers', 'navy', 62), a('polo', 'white', 48, 'stripes')],
    stand: [a('scooter', 'blue', 44), a('sneaker', 'white', 20), a('ball', 'red', 24)],
  },
  kids: {
    colour: '#f2cf8d',
    hang: [
      a('hoodie', 'turquoise', 54),
      a('tshirt', 'coral', 48, 'stripes'),
      a('sundress', 'lilac', 60, 'dots'),
    ],
    stand: [a('scooter', 'mint', 48), a('teddy', 'camel', 38), a('ball', 'red', 22)],
  },
  toys: {
    colour: '#bcd7d6',
    stand: [
      a('stacker', 'pink', 54),
      a('teddy', 'camel', 62),
      a('toycar', 'red', 30),
      a('blocks', 'blue', 38),
    ],
  },
  baby: {
    colour: '#d9dcec',
    stand: [
      a('stroller', 'sage', 84),
      a('teddy', 'sand', 44),
      a('babybottle', 'sky', 36),
      a('blocks', 'coral', 30),
    ],
  },
  school: {
    colour: '#a9c3dd',
    stand: [
      a('backpack', 'navy', 64),
      a('flask', 'coral', 46),
      a('lunchbox', 'yellow', 34),
      a('sneaker', 'white', 24),
    ],
  },
  living: {
    colour: '#c3cbb8',
    room: true,
    hang: [a('frame', 'sage', 40), a('frame', 'rust', 40)],
    stand: [a('sofa', 'sage', 50), a('plant', 'white', 36), a('coffeetable', 'oak', 24)],
  },
  bedroom: {
    colour: '#d5c5c9',
    room: true,
    hang: [a('pendant', 'blush', 34)],
    stand: [a('bed', 'mauve', 60), a('basket', 'sand', 24), a('ottoman', 'blush', 24)],
  },
  dining: {
    colour: '#d8c4a2',
    room: true,
    hang: [a('pendant', 'olive', 34)],
    stand: [a('diningtable', 'walnut', 44), a('chair', 'olive', 50), a('chair', 'olive', 50)],
  },
  kitchen: {
    colour: '#c8d2c6',
    stand: [
      a('coffeemaker', 'red', 54),
      a('board', 'oak', 52),
      a('pot', 'emerald', 40),
      a('mug', 'cream', 26),
    ],
  },
  decor: {
    colour: '#dcc0a5',
    stand: [a('flowers', 'white', 68), a('vase', 'rust', 50), a('candle', 'sage', 34), a('tray', 'gold', 14)],
  },
  beauty: {
    colour: '#edc7c4',
    stand: [
      a('serum', 'brown', 60),
      a('palette', 'black', 44),
      a('lipstick', 'red', 42),
      a('jar', 'blush', 28),
    ],
  },
  fragrance: {
    colour: '#d9b8a0',
    stand: [
      a('perfume', 'rose', 58),
      a('attar', 'maroon', 58),
      a('burner', 'white', 42),
      a('perfume', 'teal', 38),
    ],
  },
  shoes: {
    colour: '#cfd6c4',
    stand: [a('boot', 'tan', 48), a('heel', 'red', 34), a('sneaker', 'white', 30), a('runner', 'navy', 30)],
  },
  evening: {
    colour: '#dbb9bd',
    stand: [a('heel', 'black', 40), a('sandal', 'gold', 36), a('clutch', 'maroon', 28)],
  },
  workout: {
    colour: '#b7d0d6',
    stand: [
      a('backpack', 'navy', 58),
      a('flask', 'mint', 46),
      a('runner', 'coral', 34),
      a('runner', 'white', 34),
    ],
  },
  leather: {
    colour: '#d6c1a6',
    stand: [a('boot', 'brown', 54), a('loafer', 'black', 26), a('loafer', 'tan', 26)],
  },
  bags: {
    colour: '#dcc3b8',
    stand: [
      a('tote', 'camel', 56),
      a('crossbody', 'black', 48),
      a('clutch', 'gold', 28),
      a('handbag', 'maroon', 46),
    ],
  },
  travel: {
    colour: '#a9cdd0',
    stand: [
      a('suitcase', 'teal', 80),
      a('backpack', 'sand', 56),
      a('camera', 'black', 28),
      a('sunglasses', 'black', 18),
    ],
  },
  electronics: {
    colour: '#b6bfd3',
    stand: [
      a('tv', 'black', 60),
      a('headphones', 'cream', 40),
      a('phone', 'blue', 46),
      a('speaker', 'teal', 38),
    ],
  },
  sound: {
    colour: '#dcc7a8',
    stand: [a('speaker', 'black', 58), a('headphones', 'red', 46), a('earbuds', 'white', 28)],
  },
  desk: {
    colour: '#b9cfc6',
    stand: [
      a('monitor', 'silver', 60),
      a('laptop', 'charcoal', 44),
      a('tablet', 'blue', 40),
      a('mug', 'cream', 20),
    ],
  },
  helpers: {
    colour: '#e0c3b4',
    stand: [a('coffeemaker', 'red', 54), a('airfryer', 'charcoal', 48), a('blender', 'silver', 52)],
  },
  appliances: {
    colour: '#cdd5da',
    stand: [
      a('fridge', 'silver', 80),
      a('washer', 'white', 50),
      a('microwave', 'charcoal', 28),
      a('blender', 'silver', 34),
    ],
  },
  gaming: {
    colour: '#35304f',
    night: true,
    stand: [
      a('monitor', 'black', 58),
      a('headphones', 'purple', 40),
      a('speaker', 'fuchsia', 34),
      a('gamepad', 'white', 30),
    ],
  },
  summer: {
    colour: '#f2d48f',
    hang: [a('sundress', 'coral', 70), a('resort', 'white', 54, 'palm'), a('shorts', 'turquoise', 44)],
    stand: [a('sandal', 'tan', 28), a('tote', 'turquoise', 42)],
  },
  ramadan: {
    colour: '#2b3760',
    night: true,
    stand: [
      a('lantern', 'teal', 74),
      a('lantern', 'maroon', 54),
      a('dallah', 'gold', 44),
      a('glasses', 'rust', 22),
    ],
  },
  eid: {
    colour: '#cfe0cf',
    hang: [a('kandura', 'white', 86), a('kaftan', 'emerald', 84), a('kandura', 'beige', 62)],
    stand: [a('giftbox', 'gold', 32), a('perfume', 'rose', 30)],
  },
  sale: {
    colour: SALE,
    hang: [a('wrapdress', 'cream', 80), a('blouse', 'yellow', 52), a('skirt', 'white', 60)],
    stand: [a('heel', 'white', 24), a('handbag', 'mustard', 38)],
  },
  'sale-men': {
    colour: SALE,
    hang: [a('jacket', 'cream', 60), a('shirt', 'yellow', 60), a('jeans', 'denim', 84, 'twill')],
    stand: [a('backpack', 'charcoal', 38), a('sneaker', 'white', 24)],
  },
  'sale-kids': {
    colour: SALE,
    hang: [a('hoodie', 'yellow', 52), a('tshirt', 'white', 46, 'stripes'), a('sundress', 'turquoise', 58)],
    stand: [a('teddy', 'camel', 40), a('toycar', 'turquoise', 26)],
  },
  'sale-baby': {
    colour: SALE,
    stand: [a('stroller', 'cream', 84), a('teddy', 'camel', 46), a('babybottle', 'yellow', 38)],
  },
  'sale-beauty': {
    colour: SALE,
    stand: [
      a('perfume', 'yellow', 58),
      a('serum', 'brown', 60),
      a('jar', 'cream', 30),
      a('lipstick', 'coral', 44),
    ],
  },
  'sale-shoes': {
    colour: SALE,
    stand: [a('boot', 'tan', 48), a('heel', 'yellow', 36), a('sneaker', 'white', 32)],
  },
  'sale-bags': {
    colour: SALE,
    stand: [
      a('handbag', 'cream', 54),
      a('tote', 'mustard', 58),
      a('watch', 'brown', 44),
      a('sunglasses', 'black', 20),
    ],
  },
  'sale-home': {
    colour: SALE,
    stand: [
      a('floorlamp', 'cream', 84),
      a('armchair', 'yellow', 50),
      a('vase', 'white', 34),
      a('cushion', 'coral', 26),
    ],
  },
  'sale-tech': {
    colour: SALE,
    stand: [
      a('speaker', 'yellow', 46),
      a('phone', 'black', 50),
      a('headphones', 'cream', 44),
      a('gamepad', 'white', 28),
    ],
  },
  gifts: {
    colour: '#c9a5a7',
    stand: [
      a('giftbox', 'maroon', 56),
      a('watch', 'brown', 42),
      a('giftbox', 'gold', 38),
      a('candle', 'cream', 38),
    ],
  },
  'gift-cards': {
    colour: '#d8c2a4',
    stand: [a('giftbox', 'blush', 56), a('giftbox', 'gold', 40), a('giftcard', 'maroon', 42)],
  },
} satisfies Record<string, StageSet>;

/**
 * The union of the row names, taken from the table itself, so adding or removing a row updates it.
 * Renaming a row breaks typed uses at compile time, but not names that arrive as plain strings;
 * those go through isStage.
 */
export type Stage = keyof typeof stages;

/** Words on it are white. */
export const isDark = (stage: StageSet): boolean => lightnessOf(stage.colour) < 0.6;

/**
 * Narrows a plain string to Stage. Only the table's own keys count, so 'toString' gives false,
 * where the in operator would find it on the prototype. The match is exact: 'sale-men' passes and
 * 'Sale-Men' does not.
 */
export const isStage = (name: string): name is Stage => Object.hasOwn(stages, name);
