import { useState } from 'react';
import { View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { withLatestHandlers } from '@/components/base/withLatestHandlers';
import { Button, type ButtonProps } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { FastDeliveryBadge } from '@/components/product/FastDeliveryBadge';
import { LineSeller } from '@/components/product/LineSeller';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { isVirtual } from '@/features/cart/models/entrySections';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { DependentItems } from '@/features/orders/components/DependentItems';
import { SocialProof } from '@/features/recommendations/components/SocialProof';
import { isolateText } from '@/i18n/isolateText';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { LineNotes } from './LineNotes';
import { LineOffer } from './LineOffer';
import { LinePrice } from './LinePrice';
import { LineQuantity } from './LineQuantity';
import { LowStock } from './LowStock';
import { canSaveForLater, isSoldOut } from './lineFacts';
import { useCardDesign } from './useCardDesign';

interface Props {
  entry: CartLine;
  /** The quantity that is being saved. */
  chosenQuantity?: number;
  /** True where an offer joins the line with others. */
  isJoined?: boolean;
  /** It has fast delivery. */
  isFast: boolean;
  onQuantityChange: (entry: CartLine, quantity: number) => void;
  onRemovePress: (entry: CartLine) => void;
  onSavePress: (entry: CartLine) => void;
  onProductPress: (entry: CartLine) => void;
}

const REMOVE = {
  testIdButton: isHybris ? 'btnRemoveButton' : 'toRemove',
  testIdTitle: 'ttlRemoveButton',
};

/** At Broadleaf, a line is always saved under the heart. */
const saveDesign = (): ButtonProps => ({
  icon: isHybris && !ConfigHelper.isHeartWishlistIconEnabled() ? 'add-to-list' : 'new-favourite',
  iconSize: 16,
  iconColor: theme.colors.coolGray,
  testIdButton: 'toFavourite',
  testIdIcon: 'icoFavourite',
});

function Row({ entry, chosenQuantity, isJoined, isFast, onQuantityChange, ...presses }: Props) {
  const { onRemovePress, onSavePress, onProductPress } = presses;
  const { t } = useTranslation();
  const design = useCardDesign();
  const { product, productName, updateable, price } = entry;
  const proof = useSelector(
    (state: RootState) =>
      RailSelector.basketSocialProofing(state).find(({ productId }) => productId === product?.baseProduct),
    shallowEqual,
  );
  if (!product) return null;
  const { color, size, fullName, email, note } = entry.chosenVariant;
  // Tells two sizes of one article apart.
  const spokenName = [productName, color, entry.memory, size, fullName].filter(Boolean).join(', ');
  const sizeTitle = entry.isCapacity ? 'checkOut:capacity' : 'checkOut:size';
  const hasSoldOut = isSoldOut(entry);
  const isMarkedFast = isFast && !design.isTerse;
  const open = () => onProductPress(entry);
  // A gift card's size is its amount, which the price tells.
  const facts = isVirtual(entry)
    ? [
        color && { id: 'txtColor', text: color },
        fullName && {
          id: 'txtReceiver',
          text: wordList([t('giftCard:cardFor', { name: fullName }), email]),
        },
        note && { id: 'txtNote', text: `“${note}”` },
      ]
    : [
        color && { id: 'txtColor', text: (design.isTerse ? '' : t('checkOut:color')) + isolateText(color) },
        entry.memory && { id: 'txtMemory', text: t('checkOut:memory') + isolateText(entry.memory) },
        size && { id: 'txtSize', text: (design.isTerse ? '' : t(sizeTitle)) + isolateText(size) },
      ];
  const details = facts.filter((detail) => detail !== '');

  const actionLink = (title: string, onPress: (line: CartLine) => void, buttonProps: ButtonProps) => (
    <Button
      type="link"
      size="small"
      title={title}
      aria-label={`${title}, ${spokenName}`}
      disabled={chosenQuantity !== undefined}
      onPress={() => onPress(entry)}
      containerStyle={styles.way}
      titleStyle={styles.wayTitle}
      {...buttonProps}
    />
  );

  return (
    <View style={styles.row} testID={`line_${entry.productCode}`}>
      <Touchable
        onPress={open}
        aria-label={wordList([spokenName, isMarkedFast && t('discovery:fastDelivery')])}
        style={[styles.frame, design.picture, hasSoldOut && styles.gone]}
        testID="toProductDetail"
      >
        <Picture source={entry.thumbnailImage} style={design.picture} testID="imgImage" />
        {isMarkedFast && <FastDeliveryBadge otherBadges={[]} />}
      </Touchable>
      <View style={styles.facts}>
        <Touchable onPress={open} accessible={false} style={[styles.words, hasSoldOut && styles.gone]}>
          {product.brand.name !== '' && (
            <Text type="small" numberOfLines={1} isQuiet>
              {product.brand.name}
            </Text>
          )}
          <Text numberOfLines={2} testID="txtProductName">
            {productName}
          </Text>
          {details.length > 0 && (
            <View style={styles.details}>
              {details.map(({ id, text }) => (
                <Text key={id} type="small" isQuiet testID={id}>
                  {text}
                </Text>
              ))}
            </View>
          )}
        </Touchable>
        <LineSeller vendor={product.vendor} conceptName={product.concept.name} />
        {!hasSoldOut && !isJoined && <LineOffer entry={entry} />}
        {!hasSoldOut && updateable && <LowStock entry={entry} />}
        {!hasSoldOut && <SocialProof proof={proof} />}
        <View style={styles.bottom}>
          <LineQuantity
            entry={entry}
            chosenQuantity={chosenQuantity}
            design={design}
            onChange={onQuantityChange}
          />
          <LinePrice
            price={price.price}
            wasPrice={price.basePrice}
            isMuted={hasSoldOut || chosenQuantity !== undefined}
          />
        </View>
        <LineNotes entry={entry} />
        <DependentItems entry={entry} />
        {updateable && (
          <View style={styles.ways}>
            {actionLink(t('common:remove'), onRemovePress, REMOVE)}
            {canSaveForLater(entry) && actionLink(t('common:saveForLater'), onSavePress, saveDesign())}
          </View>
        )}
      </View>
    </View>
  );
}

const MemoisedRow = withLatestHandlers(Row);

/** A line of the basket, with its quantity, price, and the buttons to remove it. */
export function BasketListItem({ entry, ...props }: Props) {
  // Each response makes new lines. Those without a change need not be rendered again.
  const [shownEntry, setShownEntry] = useState(entry);
  const isUnchanged = entry === shownEntry || JSON.stringify(entry) === JSON.stringify(shownEntry);
  if (!isUnchanged) setShownEntry(entry);
  return <MemoisedRow entry={isUnchanged ? shownEntry : entry} {...props} />;
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 16 },
  gone: { opacity: 0.5 },
  frame: {
    alignSelf: 'flex-start',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.whiteSmoke,
  },
  facts: { flex: 1, gap: 6 },
  words: { gap: 2 },
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  bottom: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 4,
    marginTop: 'auto',
  },
  ways: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  way: { paddingHorizontal: 0 },
  wayTitle: { color: colors.gray, fontSize: 13, textDecorationLine: 'underline' },
}));
