import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { NoteCard } from '@/components/notice/NoteCard';
import { RetryNotice } from '@/components/state/RetryNotice';
import { Skeleton } from '@/components/state/Skeleton';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import type { DeliveryDay } from '@/models/delivery/DeliveryDay';
import { windowText } from '@/models/delivery/Slot';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { type ChosenSlot, findChosenDay, findChosenTime } from '../models/deliveryChoice';
import { getRedeliveryFeeNote } from '../texts/getRedeliveryFeeNote';
import { DayByPhoneNote } from './DayByPhoneNote';
import { SlotPicker } from './SlotPicker';

interface Props {
  /** Missing until the back end has been asked. */
  days?: readonly DeliveryDay[];
  slot?: ChosenSlot;
  isPickUp?: boolean;
  isDayByPhone?: boolean;
  isCourier?: boolean;
  isLoading: boolean;
  error: string;
  onRetryPress: () => void;
  onValueSelect: (slot: ChosenSlot) => void;
}

/** The days, between the headings of days and times. */
const SKELETON_BLOCKS = [0, 1, 2, 3].map((at) => ({ x: at * 84, y: 54, width: 76, height: 108, radius: 12 }));

/** Day and time for large items, or the reason why there is none to choose. */
export function AppointmentPicker(props: Props) {
  const { t } = useTranslation();
  const { days, slot, isPickUp = false, isDayByPhone, isCourier, isLoading, error } = props;
  const redeliveryFeeText = useSelector((state: RootState) => getRedeliveryFeeNote(state, 'shippingScreen'));
  if (isLoading) return <Skeleton blocks={SKELETON_BLOCKS} height={230} testID="slotsLoading" />;
  if (error) return <RetryNotice text={error} onRetryPress={props.onRetryPress} />;
  if (isCourier) return null;
  if (isDayByPhone) return <DayByPhoneNote isPickUp={isPickUp} />;
  if (!days) return <Text>{t('checkOut:selectAddress')}</Text>;
  const day = findChosenDay(days, slot);
  const time = findChosenTime(day, slot);
  return (
    <View style={styles.appointment}>
      <SlotPicker days={days} slot={slot} isPickUp={isPickUp} onValueSelect={props.onValueSelect} />
      {day && !isPickUp && redeliveryFeeText !== '' && (
        <NoteCard isAboutDay message={redeliveryFeeText} picture={Images.multipleDeliveryAttempts} />
      )}
      {day && time && (
        <View style={styles.chosen} testID="chosenSlot">
          <Text type="small">
            {`${t(isPickUp ? 'checkOut:collectOn' : 'checkOut:getItBy')} `}
            <Text textType="bold">
              {t('checkOut:dayAndTime', {
                day: `${day.dayInString} ${day.formattedDate}`,
                time: windowText(time),
              })}
            </Text>
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  appointment: { gap: 14 },
  chosen: { padding: 12, borderRadius: 8, backgroundColor: colors.harp },
}));
