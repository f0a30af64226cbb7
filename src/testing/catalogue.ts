/** What the sandbox sells, so that a test names a product by what is particular about it. */
export { catalogue, find, findProduct, hybrisCode, special } from '../../sandbox/catalogue/catalogue';
/** Negative for pieces that come in. */
export { sell } from '../../sandbox/stock/stock';
