/** Products of the sandbox, named after their peculiarities. */
export { catalogue, find, findProduct, hybrisCode, special } from '../../sandbox/catalogue/catalogue';
/** Negative for pieces that come in. */
export { sell } from '../../sandbox/stock/stock';
