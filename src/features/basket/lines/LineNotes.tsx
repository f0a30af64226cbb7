import { AlertHelper } from '@/components/notice/AlertHelper';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { flagOf } from '@/utils/flagOf';
import { useCashbackTag, useIsFromAbroad } from './rootLines';

/** Notes under a line: where it ships from, whether cash is taken, whether it can be returned. */
export function LineNotes({ entry }: { entry: CartLine }) {
  const { t } = useTranslation();
  const cashback = useCashbackTag(entry);
  const isFromAbroad = useIsFromAbroad(entry);
  const { product, attributes, basePrice } = entry;
  const isBarredFromCash =
    flagOf(attributes.codCategoryRestrictedItem) && ConfigHelper.isDynamicCODEligibilityEnabled();
  const notes = [
    cashback && t(cashback),
    isFromAbroad && ConfigHelper.getInternationalShippingDeliveryMsg(),
    isBarredFromCash && t('myAccount:cashNotPossible'),
    product?.isProductNonReturnable && ConfigHelper.isNonReturnableEnabled() && t('checkOut:notReturnable'),
  ];
  const isFromStore = entry.isFulfillFromStore && !product?.isLargeItem;
  const usualPrice = product?.price.value || basePrice.value;
  const hasStorePrice = isFromStore && usualPrice !== basePrice.value;
  return (
    <>
      {hasStorePrice && (
        <LinkText
          type="small"
          style={styles.why}
          onPress={() =>
            AlertHelper.showAlert(
              t('discovery:whyThePriceDifferent'),
              t('discovery:whyThePriceDifferentText'),
              { text: t('common:close') },
            )
          }
          testID="btnWhyPrice"
        >
          {t('discovery:whyThePriceDifferent')}
        </LinkText>
      )}
      {notes
        .filter((note) => note)
        .map((note) => (
          <Text key={String(note)} type="small" isQuiet testID="txtLineNote">
            {note}
          </Text>
        ))}
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  why: { color: colors.gray, textDecorationLine: 'underline' },
}));
