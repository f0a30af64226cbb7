import type { Look } from '../pictures/pictureName';
import type { ShapeName } from '../pictures/shapes/shapes';
import type { ConceptCode, CountryCode } from './concepts';

export interface Text {
  en: string;
  ar: string;
}

export type Language = keyof Text;

export interface Price {
  now: number;
  /** Price before; the same as `now` without a reduction. */
  was: number;
  /** Price for the group's employees; 0 when there is none. */
  employee: number;
}

export type Prices = Record<CountryCode, Price>;

export type SizeSystem =
  | 'alpha'
  | 'european'
  | 'waist'
  | 'shoe'
  | 'years'
  | 'months'
  | 'bed'
  | 'volume'
  | 'storage'
  | 'amount'
  | 'one';

export interface Size {
  code: string;
  label: Text;
  system: SizeSystem;
  /** Place among the sizes of its system. */
  rank: number;
}

export interface Sku {
  sku: string;
  barcode: string;
  size?: Size;
  stock: number;
  /** Large items lie in warehouses: pieces by warehouse code. */
  warehouses?: Record<string, number>;
  /** Only where sizes differ in price. */
  prices?: Prices;
}

export interface Media {
  type: 'image' | 'video' | 'infographic';
  /** Picture name; for a video its first frame. */
  picture: string;
}

export interface Colour extends Look {
  /** A number as text: the colour's value, and the object id of its search hit. */
  id: string;
  name: Text;
  family: Text;
  skus: Sku[];
  media: Media[];
}

export interface Badge {
  code: string;
  title: Text;
  style: string;
  corner: 'topLeft' | 'topRight' | 'bottomLeft' | 'bottomRight';
  visible: boolean;
}

export interface Review {
  id: string;
  author: string;
  stars: number;
  title: string;
  text: string;
  daysAgo: number;
  helpful: number;
  notHelpful: number;
}

export interface Rating {
  average: number;
  count: number;
  /** Reviews with one to five stars. */
  stars: [number, number, number, number, number];
}

interface Vendor {
  type: 'DROPSHIP' | 'CONLOC' | 'MARKETPLACE';
  code: string;
  name: string;
}

export interface Delivery {
  /** Brought by the furniture fleet in a slot instead of by courier. */
  largeItem: boolean;
  /** True for goods that aren't shipped: gift cards, plans, memberships. */
  virtual: boolean;
  vendor?: Vendor;
  storeFulfilled: boolean;
  clickAndCollect: boolean;
  pickUpOnly: boolean;
  returnable: boolean;
  international: boolean;
  cashOnDelivery: boolean;
  /** Largest quantity of one article in an order. */
  threshold: number;
  preOrderDays: number;
}

interface FlashSale {
  startsInHours: number;
  endsInHours: number;
  initial: number;
  remaining: number;
}

interface Offer {
  code: string;
  kind: 'promotion' | 'crossSelling' | 'cashback' | 'futureCredit';
  title: Text;
  /** What the shopper must still do to get the offer. */
  invitation?: Text;
  /** Category of the products that it can be combined with. */
  category?: string;
  /** Reduction for buying the whole set, in these quantities. */
  together?: { quantity: number; percent: number };
}

export type ReferenceKind =
  | 'COMPLETE_THE_COLLECTION'
  | 'PLUS_SIZE'
  | 'REGULAR_SIZE'
  | 'SIZE_VARIANT'
  | 'FREE_GIFT'
  | 'WARRANTY'
  | 'CARE_PLAN';

interface Reference {
  kind: ReferenceKind;
  products: string[];
}

interface Package {
  /** The package costs the sum of its parts. */
  sumsUp: boolean;
  parts: { product: string; quantity: number }[];
}

export interface Brand {
  code: string;
  name: Text;
}

export interface Product {
  id: string;
  concept: ConceptCode;
  shape: ShapeName;
  type: 'STANDARD' | 'VARIANT_BASED' | 'BUNDLE';
  item: 'product' | 'composite' | 'egiftcard' | 'service' | 'membership';
  /** The shopper's choices in their order; empty when there are none. */
  choices: ('Color' | 'Size' | 'Length' | 'Theme' | 'Amount' | 'Capacity')[];
  name: Text;
  /** The kind of goods, as a listing's pills name it. */
  typeName: Text;
  brand: Brand;
  description: Text;
  highlights: Text[];
  material: Text;
  care: Text[];
  /** Categories from the department down to the product's own, followed by its collections. */
  categories: string[];
  colours: Colour[];
  prices: Prices;
  discount: number;
  /** Countries that sell it. */
  countries: readonly CountryCode[];
  rating: Rating;
  reviews: Review[];
  badges: Badge[];
  addedDaysAgo: number;
  /** Age group of products for children. */
  age?: Text;
  delivery: Delivery;
  flashSale?: FlashSale;
  offers: Offer[];
  references: Reference[];
  package?: Package;
  sponsored: boolean;
  /** No longer made: shown in old orders and lists, sold nowhere. */
  discontinued: boolean;
  /** True for a package that can only be bought in parts. */
  soldInParts: boolean;
  instalments: boolean;
  /** Stock is asked for live, at the stock service. */
  liveStock: 'off' | 'withToken' | 'withoutToken';
  sizeGuide: string;
  warrantyYears: number;
}
