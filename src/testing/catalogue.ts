/** Products of the sandbox. `special` names them after their special features. */
export { catalogue, find, findProduct, hybrisCode, special } from '../../sandbox/catalogue/catalogue';
/** Reduces the stock. A negative quantity adds to it. */
export { sell } from '../../sandbox/stock/stock';
