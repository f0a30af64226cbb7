import { ConfigHelper } from '@/config/ConfigHelper';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { theme } from '@/theme/theme';
import { CONCEPT_NAMES } from '@/utils/conceptNames';

/** The shapes in which the index has a product's pictures. */
const SHAPES = {
  PORTRAIT: { picture: 'imagePortrait', ratio: 554 / 410 },
  PORTRAIT_ALTERNATIVE: { picture: 'imagePortraitAlternative', ratio: 400 / 296 },
  SQUARE: { picture: 'imageSquare', ratio: 1 },
  LANDSCAPE: { picture: 'imageLandscape', ratio: 316 / 505 },
} as const;

export type TileShape = (typeof SHAPES)[keyof typeof SHAPES];

/** The shape for a format; the first one if it is unknown. */
export const shapeOf = (format: string): TileShape =>
  SHAPES[format.toUpperCase() as keyof typeof SHAPES] ?? SHAPES.PORTRAIT;

const isDovrinName = (name: string): boolean => {
  const plain = name.toLowerCase().replace(/\s/g, '');
  return plain === 'dovrin' || plain === CONCEPT_NAMES.dovrin.ar;
};

/** Broadleaf shows furniture whole, in a square, also among portraits of clothes. */
export function isSquareProduct({
  concept,
  allCategories,
}: Pick<SearchProduct, 'concept' | 'allCategories'>): boolean {
  if (isHybris || !ConfigHelper.hasDvProductsOnConcept()) return false;
  const targets = ConfigHelper.getTargetCategoriesForSquareImage();
  if (!allCategories.some((category) => targets.includes(category))) return false;
  return ConfigHelper.shouldIgnoreConceptCheckForHomeProducts() || isDovrinName(concept);
}

/** The shape of a product in a listing, which has one format for all others. */
export const shapeIn = (format: string, product: SearchProduct): TileShape =>
  isSquareProduct(product) ? SHAPES.SQUARE : shapeOf(format);

/** Shape of tiles in rails: square for furniture and appliances, upright for fashion. Each root has its own setting. */
export const railShape = (): TileShape =>
  (isHybris ? ConfigHelper.isPortraitRailEnabled() : !ConfigHelper.isSquareImageEnabled())
    ? SHAPES.PORTRAIT
    : SHAPES.SQUARE;

export const wideShape: TileShape = SHAPES.LANDSCAPE;

/** Width of the tiles in rails. */
export const RAIL_TILE_WIDTH = 144;

export const railPictureHeight = (): number => Math.round(RAIL_TILE_WIDTH * railShape().ratio);

export const GAP = 8;

export const tileWidth = (columns: number): number =>
  Math.floor((theme.viewport.width - 2 * theme.layout.screenPadding - (columns - 1) * GAP) / columns);
