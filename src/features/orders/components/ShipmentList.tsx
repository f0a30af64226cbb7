import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ExpressDeliveryTag } from '@/components/delivery/ExpressDeliveryTag';
import { LineSeller } from '@/components/product/LineSeller';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { ConceptUtils } from '@/utils/ConceptUtils';
import type { Shipment, ShipmentKind } from '../models/shipmentPlan';
import { ShipmentItems } from './ShipmentItems';

const NAMES: Record<ShipmentKind, TextKey> = {
  largeItems: 'checkOut:Concept_Delivery_Standard_1',
  fromStore: 'checkOut:fromStoreNearby',
  ordinary: 'checkOut:standardDelivery',
  sameDay: 'checkOut:sameDayDelivery',
  virtual: 'checkOut:byEmail',
  membership: 'screenTitle:crestleMembership',
  collected: 'checkOut:forCollection',
  vendor: 'checkOut:sentBySeller',
};

interface Props {
  shipment: Shipment;
  /** Replaces the delivery date. */
  children?: ReactNode;
}

/** The shipment's number, carrier and date. */
export function ShipmentHeading({ shipment, hasTime = true }: { shipment: Shipment; hasTime?: boolean }) {
  const { t } = useTranslation();
  const { kind, title, entries, message = '' } = shipment;
  const { vendor, concept } = entries[0].product ?? {};
  const seller = kind === 'vendor' ? vendor?.name : '';
  const name = seller ? t('checkOut:sentBy', { vendor: seller }) : t(NAMES[kind]);
  return (
    <View>
      {title !== '' && (
        <Text type="small" isQuiet testID="lblShipmentNumber">
          {title}
        </Text>
      )}
      {vendor && seller ? (
        <LineSeller vendor={vendor} conceptName={concept?.name || ConceptUtils.getLocalizedConceptName()}>
          <Text textType="bold">{name}</Text>
        </LineSeller>
      ) : (
        <Text textType="bold">{name}</Text>
      )}
      {hasTime &&
        (kind === 'fromStore' ? (
          <ExpressDeliveryTag deliveryText={message} containerStyle={styles.express} />
        ) : (
          message !== '' && (
            <Text type="small" style={styles.when}>
              {message}
            </Text>
          )
        ))}
    </View>
  );
}

/** A shipment of a cart with its articles. */
export const ShipmentView = ({ shipment, children }: Props) => (
  <View style={styles.shipment} testID={`shipment-${shipment.kind}`}>
    <ShipmentHeading shipment={shipment} hasTime={children === undefined} />
    <ShipmentItems entries={shipment.entries} />
    {children}
  </View>
);

/** All shipments except the large items, which have their own day and time. */
export const ShipmentList = ({ shipments }: { shipments: readonly Shipment[] }) => (
  <View style={styles.list}>
    {shipments
      .filter(({ kind }) => kind !== 'largeItems')
      .map((shipment) => (
        <ShipmentView key={shipment.key} shipment={shipment} />
      ))}
  </View>
);

const styles = createStyles(({ colors }) => ({
  list: { gap: 20 },
  shipment: { gap: 10 },
  when: { color: colors.emerald },
  express: { marginTop: 4 },
}));
