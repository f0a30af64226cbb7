/*
 * Draws one gift card of the cart: picture, recipient, amount, message, and links to edit or
 * remove it. It keeps no state of its own; each link hands the whole entry to the parent, which
 * decides what happens.
 */
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import type { GiftCardEntry } from '../models/GiftCardCart';

interface Props {
  entry: GiftCardEntry;
  /** Picture of the design. */
  picture?: string;
  /** The card numbers may be outdated. */
  isDisabled: boolean;
  /**
   * Both handlers receive the entry with its cartEntryNumber, the number under which GiftCardForm
   * sends a change. That is why both links are disabled while the numbers may be outdated.
   */
  onEditPress: (entry: GiftCardEntry) => void;
  onDeletePress: (entry: GiftCardEntry) => void;
}

/** A chosen card with its recipient and amount. */
export function GiftCardRowView({ entry, picture, isDisabled, onEditPress, onDeletePress }: Props) {
  const { t } = useTranslation();
  // The name also goes into the aria labels of the two links, so that a screen reader can tell the
  // links of one row from those of the next.
  const { recipientName: name, recipientEmail, message, basePrice, cartEntryNumber } = entry;
  // An amount of 0 is left out instead of being shown as a price, and an empty message leaves no
  // pair of quotation marks behind. A long message is cut after two lines.
  return (
    <View style={styles.row} testID={`giftCardRow_${cartEntryNumber}`}>
      <Picture source={picture} style={styles.picture} />
      <View style={styles.words}>
        <View style={styles.heading}>
          <Text textType="bold" style={styles.name}>
            {name}
          </Text>
          {basePrice.value > 0 && <Text textType="bold">{priceText(basePrice.value)}</Text>}
        </View>
        <Text type="small" isQuiet>
          {recipientEmail}
        </Text>
        {message !== '' && (
          <Text type="small" isQuiet numberOfLines={2}>
            {`“${message}”`}
          </Text>
        )}
        <View style={styles.buttons}>
          <Button
            type="link"
            size="small"
            title={t('common:edit')}
            aria-label={t('giftCard:editCardFor', { name })}
            disabled={isDisabled}
            onPress={() => onEditPress(entry)}
            testIdButton="btnEditGiftCard"
          />
          <Button
            type="link"
            size="small"
            title={t('common:remove')}
            aria-label={t('giftCard:removeCardFor', { name })}
            disabled={isDisabled}
            onPress={() => onDeletePress(entry)}
            testIdButton="btnDeleteGiftCard"
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The words take the width beside the picture, and the name takes what the price leaves, so a long
 * name wraps and does not push the price out. The negative margin shifts the links 4 towards the
 * start edge, which is on the right in right-to-left layouts.
 */
const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 92, height: 58, borderRadius: 6, backgroundColor: colors.whiteSmoke },
  words: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 16, marginTop: 2, marginStart: -4 },
}));
