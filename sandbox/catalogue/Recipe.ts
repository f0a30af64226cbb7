/** The handwritten part of a product. Everything else is generated. */
import type { ShapeName } from '../pictures/shapes/shapes';
import type { ConceptCode } from './concepts';
import type { Style } from './goods/Row';
import type { MaterialKey } from './materials';
import type { Delivery, Prices, Product, Size, SizeSystem } from './types';

/** Facts that a recipe can give exactly as the product has them. */
type Stated = Pick<
  Product,
  | 'type'
  | 'item'
  | 'choices'
  | 'typeName'
  | 'description'
  | 'highlights'
  | 'discount'
  | 'badges'
  | 'addedDaysAgo'
  | 'age'
  | 'flashSale'
  | 'offers'
  | 'sponsored'
  | 'discontinued'
  | 'soldInParts'
  | 'instalments'
  | 'liveStock'
  | 'warrantyYears'
>;

export interface Recipe extends Partial<Stated> {
  concept: ConceptCode;
  /** Category path below the store brand: department, section, shelf. */
  in: string;
  shape: ShapeName;
  name: [en: string, ar: string];
  /** Price in dirhams before reductions. Other countries' prices follow from it. */
  price: number;
  material: MaterialKey;
  /** Colours of the shop, a print after a colon: "rose:floral sage". */
  colours: string;
  /** Own names for the colours, in the same order: shades, designs. */
  colourNames?: [en: string, ar: string][];
  brand?: string;
  /** A whole system, some of its codes, or the sizes themselves. */
  sizes?: SizeSystem | 'none' | string[] | Size[];
  /** Pieces in stock: a number for all, or a row for each colour with a number for each size. null drops that pair. */
  stock?: number | (number | null)[][];
  /** Price in dirhams by size, where sizes differ. */
  sizePrices?: number[];
  /** Prices that differ from the converted dirham price. */
  prices?: Partial<Prices>;
  employeePrice?: boolean;
  /** Pieces in each warehouse, for every size. */
  warehouses?: Record<string, number>;
  reviewCount?: number;
  delivery?: Partial<Delivery>;
  media?: ('image' | 'video' | 'infographic')[];
  /** True for beauty products, whose shades are the articles. */
  shades?: boolean;
  /** Marks colours of a plus-size article. Its twin offers their sizes under every colour. */
  extended?: boolean;
  /** References by the names of other special products, or by a code that no product has. */
  references?: { kind: Product['references'][number]['kind']; to: string[] }[];
  /** With `sumsUp`, the package costs the sum of its parts. */
  parts?: { sumsUp: boolean; of: { product: string; quantity: number }[] };
}

/** A special product in its table: a style like those in `goods/`, and a named field for each peculiarity. */
export type Written = Omit<Recipe, 'shape' | 'name' | 'price' | 'material' | 'colours'> & { style: Style };

export const recipeOf = ({ style, ...more }: Written): Recipe => {
  const [shape, en, ar, price, material, colours] = style;
  return { ...more, shape, name: [en, ar], price, material, colours };
};
