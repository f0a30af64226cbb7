import type { Configuration } from '../configuration';
import { account } from './common/account';
import { checkout } from './common/checkout';
import { discovery } from './common/discovery';
import { product } from './common/product';
import { shop } from './common/shop';

/** Settings of all concepts and countries: the lowest layer of every configuration. */
export const commonConfig: Configuration = {
  ...shop,
  ...discovery,
  ...product,
  ...checkout,
  ...account,
};
