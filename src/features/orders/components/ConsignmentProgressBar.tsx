import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { type ProgressStatus, ConsignmentStatusDisplayState as State } from '../models/ConsignmentUtils';
import { type OrderShipment, stepsOf } from '../models/shipmentsOfOrder';

const NAMES: Partial<Record<ProgressStatus, TextKey>> = {
  Submitted: 'myAccount:placed',
  Placed: 'myAccount:placed',
  Processing: 'myAccount:processing',
  Shipped: 'myAccount:shipped',
  Delivered: 'myAccount:delivered',
  'Ready for Collection': 'myAccount:readyForCollection',
  ReadyForCollection: 'myAccount:readyForCollection',
  Collected: 'myAccount:collected',
};

/** How far a parcel has come. One that was cancelled or sent back only says so. */
export function ConsignmentProgressBar({ shipment }: { shipment: OrderShipment }) {
  const { t } = useTranslation();
  const { consignment } = shipment;
  const steps = stepsOf(shipment);
  if (!consignment) return null;
  if (steps.length === 0) {
    return (
      <Text type="small" textType="bold" testID="lblShipmentStatus">
        {consignment.statusDisplay}
      </Text>
    );
  }
  const current = steps.findLast(({ state }) => state === State.done);
  const nameOf = (name: ProgressStatus) => (NAMES[name] ? t(NAMES[name]) : name);
  return (
    <View
      role="progressbar"
      aria-label={consignment.statusDisplay || (current && nameOf(current.name))}
      style={styles.row}
      testID="shipmentSteps"
    >
      {steps.map(({ name, state }) => (
        <View key={name} style={styles.step}>
          <View style={[styles.bar, state === State.done && styles.done]} />
          <Text
            type="small"
            textType={name === current?.name ? 'bold' : undefined}
            style={state !== State.done && styles.later}
          >
            {nameOf(name)}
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
