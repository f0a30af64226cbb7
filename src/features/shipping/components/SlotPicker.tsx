import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { StepHeading } from '@/features/address/form/StepHeading';
import { useTranslation } from '@/i18n/useTranslation';
import type { DeliveryDay } from '@/models/delivery/DeliveryDay';
import { type Slot, windowText } from '@/models/delivery/Slot';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { type ChosenSlot, findChosenDay, findChosenTime } from '../models/deliveryChoice';
import { DeliveryDateTile } from './DeliveryDateTile';

interface Props {
  days: readonly DeliveryDay[];
  slot?: ChosenSlot;
  /** For pickup, the contact form is the first step. */
  isPickUp?: boolean;
  onValueSelect: (slot: ChosenSlot) => void;
}

const createChosenSlot = (day: DeliveryDay, window?: Slot): ChosenSlot => ({
  date: day.day,
  isExpress: day.isExpress,
  ...(window && { id: window.id, startTime: window.startTime, endTime: window.endTime }),
});

export function SlotPicker({ days, slot, isPickUp = false, onValueSelect }: Props) {
  const { t } = useTranslation();
  const day = findChosenDay(days, slot);
  const chosenTime = findChosenTime(day, slot);
  const firstStep = isPickUp ? 2 : 1;
  return (
    <View style={styles.steps}>
      <StepHeading
        step={firstStep}
        title={t(isPickUp ? 'checkOut:choosePickUpdate' : 'checkOut:selectDeliveryDate')}
        isDone={day !== undefined}
      />
      <ScrollView
        horizontal
        role="radiogroup"
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.days}
      >
        {days.map((one) => (
          <DeliveryDateTile
            key={one.day}
            day={one}
            isSelected={one === day}
            isPickUp={isPickUp}
            onPress={() => onValueSelect(createChosenSlot(one))}
          />
        ))}
      </ScrollView>
      <StepHeading
        step={firstStep + 1}
        title={t(isPickUp ? 'checkOut:choosePickUpTime' : 'checkOut:pickConvenientTime')}
        isDone={chosenTime !== undefined}
        isAhead={!day}
      />
      {days.every(({ slots }) => slots.length === 0) && (
        <Text type="small" isQuiet>
          {t('checkOut:noTimesLeft')}
        </Text>
      )}
      {day && (
        <View style={styles.times} role="radiogroup">
          {day.slots.map((window) => {
            const isChosen = window === chosenTime;
            return (
              <Touchable
                key={windowText(window)}
                role="radio"
                aria-checked={isChosen}
                onPress={() => onValueSelect(createChosenSlot(day, window))}
                style={[styles.time, isChosen && styles.chosen]}
                testID={`time-${window.startTime}`}
              >
                <Text textType={isChosen ? 'bold' : 'normal'} style={isChosen && styles.chosenTime}>
                  {windowText(window)}
                </Text>
              </Touchable>
            );
          })}
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors, form, layout }) => ({
  steps: { paddingTop: 10 },
  // The row uses the screen's full width, so that the frame of a chosen day isn't cut off.
  row: { marginHorizontal: -layout.screenPadding, marginBottom: 24 },
  days: { gap: 8, padding: 1, paddingHorizontal: layout.screenPadding },
  times: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  time: {
    ...form.choice,
    width: '48.5%',
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: form.chosen,
  chosenTime: { color: colors.aquaTwo },
}));
