import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { STATE_NAMES } from '../models/orderState';
import { type OrderShipment, stepsOf } from '../models/shipmentsOfOrder';

/** How far a parcel has come. One that was cancelled or sent back only says so. */
export function ConsignmentProgressBar({ shipment }: { shipment: OrderShipment }) {
  const { t } = useTranslation();
  const { consignment } = shipment;
  const steps = stepsOf(shipment);
  if (!consignment) return null;
  if (steps.length === 0) {
    return (
      <Text type="small" textType="bold" testID="lblShipmentStatus">
        {consignment.stateName}
      </Text>
    );
  }
  const current = steps.findLast(({ state }) => state === 'done');
  return (
    <View role="progressbar" aria-label={consignment.stateName} style={styles.row} testID="shipmentSteps">
      {steps.map(({ name, state }) => (
        <View key={name} style={styles.step}>
          <View style={[styles.bar, state === 'done' && styles.done]} />
          <Text
            type="small"
            textType={name === current?.name ? 'bold' : undefined}
            style={state !== 'done' && styles.later}
          >
            {t(STATE_NAMES[name])}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 4 },
  step: { flex: 1, gap: 6 },
  bar: { height: 4, borderRadius: 2, backgroundColor: colors.veryLightGray },
  done: { backgroundColor: colors.emerald },
  later: { color: colors.gray },
}));
