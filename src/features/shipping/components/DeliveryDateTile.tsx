import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import type { DeliverySlot } from '@/models/delivery/DeliverySlot';
import { createStyles } from '@/theme/createStyles';
import { DateFormats } from '@/utils/DateFormats';
import { DateUtil } from '@/utils/DateUtil';

interface Props {
  day: DeliverySlot;
  isSelected: boolean;
  onPress: () => void;
}

/** A delivery day. Express days show their price. */
export function DeliveryDateTile({ day, isSelected, onPress }: Props) {
  const { t } = useTranslation();
  const isToday = DateUtil.isSameDateForGDMS(
    day.day,
    DateUtil.currentDate(DateFormats.SERVER_SIDE_DATE_FORMAT),
  );
  const color = isSelected && styles.chosenText;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={[day.dayInString, day.formattedDate].join(' ')}
      onPress={onPress}
      style={[styles.tile, isSelected && styles.chosen]}
      testID={`day-${day.day}`}
    >
      <Text type="small" style={[styles.quiet, color]}>
        {isToday ? t('checkOut:todayShort') : day.dayInString}
      </Text>
      <Text type="large" textType="bold" style={color}>
        {day.dateInString}
      </Text>
      <Text type="small" style={[styles.quiet, color]}>
        {DateUtil.getMonthName(day.monthInNumber)}
      </Text>
      {day.isExpress && (
        <Text type="smaller" textType="bold" style={styles.express}>
          {t('checkOut:expressDeliveryCharges', { deliveryCost: day.charge })}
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
  chosenText: { color: colors.jaguar },
  quiet: { color: colors.gray },
  express: { color: colors.orange, textAlign: 'center' },
}));
