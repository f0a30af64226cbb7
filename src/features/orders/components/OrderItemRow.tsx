import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Image } from '@/components/image/Image';
import { TextsWithPrice } from '@/components/product/TextsWithPrice';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { factLine, wordList } from '@/i18n/wordList';
import { createStyles } from '@/theme/createStyles';
import { DateUtil } from '@/utils/DateUtil';
import { flagOf } from '@/utils/flagOf';
import { priceText } from '@/utils/priceText';
import { isoDay } from '../models/arrivalText';
import { offerOf } from '../models/groupByOffer';
import { lineStatus } from '../models/lineStatus';
import { DependentItems } from './DependentItems';

/** Names of what happened or was requested. What is only possible has none. */
const STATUSES: Partial<Record<string, TextKey>> = {
  C: 'myAccount:C',
  CI: 'myAccount:CI',
  R: 'myAccount:R',
  RI: 'myAccount:RI',
  [lineStatus.MailLost]: 'myAccount:giftCardNotSent',
};

/** Colour, size and number of an article. */
export const describeVariant = ({ quantity, chosenVariant: { color, size } }: CartLine): string =>
  factLine([color, size, quantity > 1 && `×${quantity}`]);

interface Props {
  entry: CartLine;
  /** True below an offer that joins several articles. */
  isJoined?: boolean;
  onPress?: (entry: CartLine) => void;
}

/** An article of an order, with its offer, price, and whether it was cancelled or returned. */
export function OrderItemRow({ entry, isJoined, onPress }: Props) {
  const { t } = useTranslation();
  const { productCode, productName, thumbnailImage, chosenVariant, price } = entry;
  const { status, attributes, product } = entry;
  if (!product && productName === '') return null;
  const { fullName, email } = chosenVariant;
  const variantText = describeVariant(entry);
  const offer = isJoined ? '' : offerOf(entry);
  const notes = [
    flagOf(attributes.codCategoryRestrictedItem) &&
      ConfigHelper.isDynamicCODEligibilityEnabled() &&
      t('myAccount:cashNotPossible'),
    // Not shown while the article can still be cancelled.
    product?.isProductNonReturnable &&
      status === '' &&
      ConfigHelper.isNonReturnableEnabled() &&
      t('checkOut:notReturnable'),
  ].filter(Boolean);
  const availableDate = String(attributes.preOrderAvailableDate);
  // An article that can be returned has already arrived.
  const mayBeOnItsWay = status === '' || status === lineStatus.CancelEligible;
  const isAwaited = entry.isPreOrder && mayBeOnItsWay && isoDay(availableDate) >= isoDay(Date.now());
  const statusName = STATUSES[status];
  // The service may set the price of cancelled goods to 0, or leave it out.
  const freeText = entry.totalPrice && status !== lineStatus.Cancelled ? t('fodel:freeText') : '';
  return (
    <View style={styles.row} testID={`orderItem_${productCode}`}>
      <Touchable
        disabled={!onPress}
        onPress={() => onPress?.(entry)}
        aria-label={productName}
        testID={`orderPicture_${productCode}`}
      >
        <Image uri={thumbnailImage} width={64} height={80} resizeMode="cover" style={styles.picture} />
      </Touchable>
      <TextsWithPrice price={price.price === 0 ? freeText : priceText(price.price)}>
        <Text>{productName}</Text>
        {variantText !== '' && (
          <Text type="small" isQuiet>
            {variantText}
          </Text>
        )}
        {fullName !== '' && (
          <Text type="small" isQuiet>
            {wordList([t('giftCard:cardFor', { name: fullName }), email])}
          </Text>
        )}
        {offer !== '' && (
          <Text type="small" style={styles.offer}>
            {offer}
          </Text>
        )}
        {isAwaited && (
          <Text type="small" testID="txtPreOrder">
            {`${t('common:arrivingOn')} ${DateUtil.dayMonthYear(availableDate)}`}
          </Text>
        )}
        {statusName && (
          <Text type="small" textType="bold">
            {t(statusName)}
          </Text>
        )}
        {notes.map((note) => (
          <Text key={String(note)} type="small" isQuiet>
            {note}
          </Text>
        ))}
        <DependentItems entry={entry} />
      </TextsWithPrice>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.snow },
  offer: { color: colors.emerald },
}));
