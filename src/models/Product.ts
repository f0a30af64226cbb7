import { ProductDetail } from './ProductDetail';

/** The product of an order line. */
export class Product extends ProductDetail.with('Product', {}) {}
