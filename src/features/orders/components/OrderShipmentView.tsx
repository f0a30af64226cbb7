import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Entries } from '@/features/cart/models/Entries';
import { createStyles } from '@/theme/createStyles';
import type { OrderShipment } from '../models/shipmentsOfOrder';
import { ConsignmentProgressBar } from './ConsignmentProgressBar';
import { ShipmentHeading } from './NonGdmsShippingInfoView';
import { OrderItemRow } from './OrderItemRow';

interface Props {
  shipment: OrderShipment;
  onItemPress?: (entry: Entries) => void;
  /** Below its articles. */
  children?: ReactNode;
}

/** A parcel of an order: when it comes, how far it is, and each article in it. */
export const OrderShipmentView = ({ shipment, onItemPress, children }: Props) => (
  <View style={styles.shipment} testID={`shipment-${shipment.kind}`}>
    <ShipmentHeading shipment={shipment} />
    <ConsignmentProgressBar shipment={shipment} />
    {shipment.entries.map((entry) => (
      <OrderItemRow key={`${entry.entryNumber}/${entry.productCode}`} entry={entry} onPress={onItemPress} />
    ))}
    {children}
  </View>
);

const styles = createStyles(() => ({ shipment: { gap: 12 } }));
