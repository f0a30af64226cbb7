import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries, isVirtual } from '@/features/cart/models/entrySections';
import { ShipmentItems } from '@/features/orders/components/ShipmentItems';
import { shipmentsOf } from '@/features/orders/models/shipmentPlan';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  entries: readonly CartLine[];
  /** Says when goods are ready whose lines don't. */
  readyText: string;
}

/** What a store hands out separately, as it comes from several places. Draws nothing when all is ready at once. */
export function PickUps({ entries, readyText }: Props) {
  const { t } = useTranslation();
  const pickUps = shipmentsOf(flattenEntries(entries).filter((line) => !isVirtual(line)));
  if (pickUps.length < 2) return null;
  return (
    <Card testID="pickUps">
      {pickUps.map(({ key, message, entries: lines }, at) => (
        <View key={key} style={styles.pickUp}>
          <Text textType="bold">{t('checkOut:pickupXofY', { x: at + 1, y: pickUps.length })}</Text>
          <Text type="small" style={styles.when}>
            {message || readyText}
          </Text>
          <ShipmentItems entries={lines} />
        </View>
      ))}
    </Card>
  );
}

const styles = createStyles(({ colors }) => ({
  pickUp: { gap: 6 },
  when: { color: colors.emerald },
}));
