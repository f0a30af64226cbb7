import { ConfigHelper } from '@/config/ConfigHelper';
import { selectionEntry } from '@/features/product/broadleaf/variants/options';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { productAddress } from '@/navigation/links/productAddress';
import { VariantAttribute } from '@/utils/constants/catalogue';

const CAPACITY = 'Capacity';

/** Parts of the choice that a link can carry: the colour, and a device's capacity. */
const sharedValues = ({ selectedVariantOptions }: VariantChoice): string =>
  selectedVariantOptions
    .map(selectionEntry)
    .flatMap(([attribute, choice]) =>
      choice && (attribute === VariantAttribute.Color || attribute === CAPACITY) ? choice.value : [],
    )
    .join('-')
    .replace(/\s/g, '');

/** The web shop's address for the current choice. Without a colour it leads to the product itself. */
export function shareAddressOf(choice: VariantChoice): string {
  const { id, uri = '' } = choice.productData;
  const values = sharedValues(choice);
  const code = ConfigHelper.isConceptVoltari() && values ? `${id}-${values}` : values || id;
  return productAddress(uri, code);
}
