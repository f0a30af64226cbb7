import { getVariantDataForCart } from './variants/cartVariant';
import {
  createDefaultChoice,
  getDefaultVariantChoice,
  getDefaultVariantSelections,
  getVariantSelectionWithSize,
} from './variants/defaultSelection';
import * as extendedSizes from './variants/extendedSizes';
import * as options from './variants/options';
import * as selection from './variants/selection';
import { getAllowedValuesForVariant } from './variants/sizeChoices';
import { sizeVariantProductDetails } from './variants/sizeVariantPrices';
import * as skus from './variants/skus';
import * as stockMap from './variants/stockMap';

/** The shop's rules about products, for features that hold catalogue records. */
export const ProductUtils = {
  ...options,
  ...selection,
  ...skus,
  ...stockMap,
  ...extendedSizes,
  createDefaultChoice,
  getDefaultVariantChoice,
  getDefaultVariantSelections,
  getVariantSelectionWithSize,
  getAllowedValuesForVariant,
  getVariantDataForCart,
  sizeVariantProductDetails,
};
