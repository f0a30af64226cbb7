import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { todayInShop } from '@/config/shopClock';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import type { DeliveryDay } from '@/models/delivery/DeliveryDay';
import { createStyles } from '@/theme/createStyles';

interface Props {
  day: DeliveryDay;
  isSelected: boolean;
  isPickUp: boolean;
  onPress: () => void;
}

/** A delivery day, disabled when it has no times left. Express days show their price, except for pickup. */
export function DeliveryDateTile({ day, isSelected, isPickUp, onPress }: Props) {
  const { t } = useTranslation();
  const isToday = day.day === todayInShop();
  const isFull = day.slots.length === 0;
  const color = isSelected && styles.chosenText;
  const expressText =
    day.isExpress && !isPickUp && t('checkOut:expressDeliveryCharges', { deliveryCost: day.charge });
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={wordList([`${day.dayInString} ${day.formattedDate}`, expressText])}
      disabled={isFull}
      onPress={onPress}
      style={[styles.tile, isSelected && styles.chosen, isFull && styles.full]}
      testID={`day-${day.day}`}
    >
      <Text type="small" isQuiet style={color}>
        {isToday ? t('checkOut:todayShort') : day.dayInString}
      </Text>
      <Text type="large" textType="bold" isQuiet={isFull} style={color}>
        {day.dateInString}
      </Text>
      <Text type="small" isQuiet style={color}>
        {day.monthInString}
      </Text>
      {expressText && (
        <Text type="smaller" textType="bold" style={styles.express}>
          {expressText}
        </Text>
      )}
    </Touchable>
  );
}

const styles = createStyles(({ colors, form }) => ({
  tile: {
    ...form.choice,
    minWidth: 76,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 10,
    paddingHorizontal: 8,
  },
  chosen: form.chosen,
  full: { backgroundColor: colors.snow },
  chosenText: { color: colors.jaguar },
  express: { color: colors.orange, textAlign: 'center' },
}));
