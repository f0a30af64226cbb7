import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import type { OrderShipment } from '../models/shipmentsOfOrder';
import { ConsignmentProgressBar } from './ConsignmentProgressBar';
import { ShipmentHeading } from './NonGdmsShippingInfoView';
import { OrderItemRow } from './OrderItemRow';

/** A parcel of an order: when it comes, how far it is, and each article in it. */
export const OrderShipmentView = ({ shipment }: { shipment: OrderShipment }) => (
  <View style={styles.shipment} testID={`shipment-${shipment.kind}`}>
    <ShipmentHeading shipment={shipment} />
    <ConsignmentProgressBar shipment={shipment} />
    {shipment.entries.map((entry) => (
      <OrderItemRow key={`${entry.entryNumber}/${entry.productCode}`} entry={entry} />
    ))}
  </View>
);

const styles = createStyles(() => ({ shipment: { gap: 12 } }));
