import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import type { OrderShipment } from '../models/shipmentsOfOrder';
import { ConsignmentProgressBar } from './ConsignmentProgressBar';
import { OrderItemRows } from './OrderItemRows';
import { ShipmentHeading } from './ShipmentList';

interface Props {
  shipment: OrderShipment;
  /** Replaces the list of all articles. */
  items?: ReactNode;
  /** Shown below the articles. */
  children?: ReactNode;
}

/** A parcel of an order: when it comes, how far it is, and each article in it. */
export const OrderShipmentView = ({ shipment, items, children }: Props) => (
  <View style={styles.shipment} testID={`shipment-${shipment.kind}`}>
    <ShipmentHeading shipment={shipment} />
    <ConsignmentProgressBar shipment={shipment} />
    {items ?? <OrderItemRows entries={shipment.entries} />}
    {children}
  </View>
);

const styles = createStyles(() => ({ shipment: { gap: 12 } }));
