import { ConfigHelper } from '@/config/ConfigHelper';
import { choiceIn } from '@/features/product/broadleaf/variants/options';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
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

/** Where the web shop shows the product as it is chosen now. */
export function shareAddressOf(choice: VariantChoice): string {
  const { id, uri = '' } = choice.productData;
  const path = String(uri).slice(1);
  const values = sharedValues(choice);
  if (ConfigHelper.isConceptVoltari()) {
    const chosen = values ? `${id}-${values}` : id;
    return `${ConfigHelper.getProductBaseURL()}/buy-${path}-p-${chosen}.html`;
  }
  const shop = [
    ConfigHelper.getProductShareBaseUrl(),
    ConfigHelper.getCountryCode(),
    ConfigHelper.getLanguage(),
  ];
  // Without a colour the product itself is meant.
  return `${shop.join('/')}/buy-${path}/p/${values || id}`;
}
