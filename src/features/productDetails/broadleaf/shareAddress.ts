import { ConfigHelper } from '@/config/ConfigHelper';
import { choiceIn } from '@/features/product/broadleaf/variants/options';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { productAddress } from '@/navigation/links/productAddress';
import { IVariants } from '@/utils/AppConstants';

const CAPACITY = 'Capacity';

/** What a link can carry of the choice: the colour, and how much a device holds. */
const sharedValues = ({ selectedVariantOptions }: VariantChoice): string =>
  selectedVariantOptions
    .map(choiceIn)
    .flatMap(([attribute, choice]) =>
      choice && (attribute === IVariants.Color || attribute === CAPACITY) ? choice.value : [],
    )
    .join('-')
    .replace(/\s/g, '');

/** Where the web shop shows the product as it is chosen now. Without a colour the product itself is meant. */
export function shareAddressOf(choice: VariantChoice): string {
  const { id, uri = '' } = choice.productData;
  const values = sharedValues(choice);
  const whole = ConfigHelper.isConceptVoltari() && values ? `${id}-${values}` : values || id;
  return productAddress(String(uri), whole);
}
