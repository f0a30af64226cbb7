import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { addressLines, phoneText } from '@/features/address/book/addressText';
import { OrderShipmentView } from '@/features/orders/components/OrderShipmentView';
import { isBrought } from '@/features/orders/models/shipmentPlan';
import type { OrderShipment } from '@/features/orders/models/shipmentsOfOrder';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { Confirmation } from '../Confirmation';

interface Props extends Pick<Confirmation, 'order' | 'shipments'> {
  /** Replaces the default view of a shipment. */
  renderShipment?: (shipment: OrderShipment) => ReactNode;
}

/** Parcels with their dates and their address. */
export function Shipments({ order, shipments, renderShipment }: Props) {
  const { t } = useTranslation();
  const { deliveryAddress: receiver } = order;
  const [street, place] = addressLines(receiver);
  const isSent = !order.isCollected && street !== '' && shipments.some(({ kind }) => isBrought(kind));
  return (
    <Card title={t('checkOut:yourShipments')} testID="shipments">
      {isSent && (
        <View style={styles.address} testID="lblDeliveryAddress">
          <Text type="small" isQuiet testID="txtShippingAddress">
            {t('checkOut:deliveryAddress')}
          </Text>
          {[receiver.firstName, street, place, phoneText(receiver)].filter(Boolean).map((line) => (
            <Text key={line}>{line}</Text>
          ))}
        </View>
      )}
      <View style={styles.list}>
        {shipments.map((shipment) => (
          <Fragment key={shipment.key}>
            {renderShipment ? renderShipment(shipment) : <OrderShipmentView shipment={shipment} />}
          </Fragment>
        ))}
      </View>
    </Card>
  );
}

const styles = createStyles(({ colors }) => ({
  address: { gap: 2, paddingBottom: 12, borderBottomWidth: 1, borderColor: colors.veryLightGray },
  list: { gap: 28 },
}));
