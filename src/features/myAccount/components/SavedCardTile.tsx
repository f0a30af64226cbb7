import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { cardNetwork } from '@/features/orders/cardNetwork';
import { paymentPicture } from '@/features/orders/waysToPay';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { cardNumber } from '@/utils/cardNumber';
import type { SavedCard } from '../services/SavedCard';

interface Props {
  card: SavedCard;
  onPrefer: () => void;
  onRemove: () => void;
}

/** A saved card with its buttons. */
export function SavedCardTile({ card, onPrefer, onRemove }: Props) {
  const { t } = useTranslation();
  const networkPicture = paymentPicture(cardNetwork(card.number));
  const isExpired = cardNumber.isExpired(card.year, card.month);
  // Digital cards may have none.
  const date = card.month && card.year && `${card.month.padStart(2, '0')}/${card.year.slice(-2)}`;
  const lastDigits = card.number.slice(-4);
  const action = (title: string, onPress: () => void, testID: string) => (
    <Button
      type="link"
      size="small"
      textType="bold"
      title={title}
      aria-label={`${title}, ${lastDigits}`}
      onPress={onPress}
      testIdButton={`${testID}_${lastDigits}`}
    />
  );
  return (
    <View style={styles.card} testID={`card_${lastDigits}`}>
      <View style={styles.row}>
        {networkPicture && <Picture source={networkPicture} resizeMode="contain" style={styles.picture} />}
        <View style={styles.words}>
          <Text textType="bold">{`\u2066•••• ${lastDigits}\u2069`}</Text>
          <Text type="small" isQuiet>
            {card.holder}
          </Text>
        </View>
        <Text type="small" isQuiet={!isExpired} style={isExpired && styles.expired}>
          {date &&
            t(isExpired ? 'myAccount:cardExpired' : 'myAccount:cardGoodUntil', {
              date: `\u2066${date}\u2069`,
            })}
        </Text>
      </View>
      <View style={styles.actions}>
        {card.isDefault ? (
          <Text type="small" textType="bold" style={styles.preferred} testID="txtDefaultCard">
            {t('myAccount:defaultCard')}
          </Text>
        ) : (
          !isExpired && action(t('myAccount:makeDefault'), onPrefer, 'btnDefault')
        )}
        {action(t('common:delete'), onRemove, 'btnDelete')}
      </View>
    </View>
  );
}

const styles = createStyles(({ card, colors, layout }) => ({
  card: { ...card, marginHorizontal: layout.screenPadding, gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  picture: { width: 46, height: 30 },
  words: { flexGrow: 1, flexShrink: 1, gap: 2 },
  expired: { color: colors.errorRed },
  preferred: { color: colors.emerald },
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 20 },
}));
