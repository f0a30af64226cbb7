import { useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { scaleText } from '@/components/text/textDesign';
import { ReadAsOne } from '@/components/wrappers/ReadAsOne';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { STATE_NAMES } from '../models/orderState';
import { type OrderShipment, stepsOf } from '../models/shipmentsOfOrder';

/** Width of the longest word of a step. Larger letters take two rows. */
const STEP = 66;

/** Steps of a parcel's delivery. Cancelled and returned parcels only show that. */
export function ConsignmentProgressBar({ shipment }: { shipment: OrderShipment }) {
  const { t } = useTranslation();
  const { consignment } = shipment;
  const steps = stepsOf(shipment);
  const { fontScale } = useWindowDimensions();
  if (steps.length === 0) {
    return (
      <Text type="small" textType="bold" testID="lblShipmentStatus">
        {consignment.stateName}
      </Text>
    );
  }
  const current = steps.findLast(({ isDone }) => isDone);
  return (
    <ReadAsOne
      role="progressbar"
      aria-label={consignment.stateName}
      style={styles.row}
      testID="shipmentSteps"
    >
      {steps.map(({ name, isDone }) => (
        <View key={name} style={[styles.step, { flexBasis: scaleText(STEP) * fontScale }]}>
          <View style={[styles.bar, isDone && styles.done]} />
          <Text type="small" textType={name === current?.name ? 'bold' : undefined} isQuiet={!isDone}>
            {t(STATE_NAMES[name])}
          </Text>
        </View>
      ))}
    </ReadAsOne>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, rowGap: 12 },
  step: { flexGrow: 1, flexShrink: 1, gap: 6 },
  bar: { height: 4, borderRadius: 2, backgroundColor: colors.veryLightGray },
  done: { backgroundColor: colors.emerald },
}));
