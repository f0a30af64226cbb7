import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Entries } from '@/features/cart/models/Entries';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** What sets an article apart once it is bought: where it comes from, how it is paid, whether it can come back. */
export function LineNotes({ entry: { product, attributes } }: { entry: Entries }) {
  const { t } = useTranslation();
  const isBarredFromCash =
    attributes.codCategoryRestrictedItem === true && ConfigHelper.getDynamicCODEligibilityFeature();
  const notes = [
    product?.isInternationalShippable && ConfigHelper.getInternationalShippingDeliveryMsg(),
    isBarredFromCash && t('myAccount:cashNotPossible'),
    product?.isProductNonReturnable && ConfigHelper.isNonReturnableEnabled() && t('checkOut:notReturnable'),
  ];
  return notes
    .filter((note) => note)
    .map((note) => (
      <Text key={String(note)} type="small" style={styles.note} testID="txtLineNote">
        {note}
      </Text>
    ));
}

const styles = createStyles(({ colors }) => ({ note: { color: colors.gray } }));
