import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { lineStatus } from '@/features/orders/models/lineStatus';
import type { Order } from '@/features/orders/models/Order';
import type { OrderShipment } from '@/features/orders/models/shipmentsOfOrder';
import { lineIdOf } from '@/features/orders/returns/openLines';
import { orderRequests } from '@/features/orders/returns/orderRequests';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  order: Order;
  shipment: OrderShipment;
}

/** Sends gift cards again whose e-mail never arrived, through the back end that sold them. */
export function ResendGiftCard({ order, shipment }: Props) {
  const { t } = useTranslation();
  const undeliveredCard = shipment.entries.find(({ status }) => status === lineStatus.MailLost);
  const busyPress = useBusyPress(async () => {
    const failure = await orderRequests.sendCardsAgain(order.code, lineIdOf(undeliveredCard!));
    if (failure) AlertHelper.error({ message: failure });
    if (failure === '') AlertHelper.success({ message: t('myAccount:giftCardSentAgain') });
  });
  if (!undeliveredCard || order.source) return null;
  return (
    <Button
      type="ghost"
      size="small"
      title={t('myAccount:giftCardSendAgain')}
      {...busyPress}
      containerStyle={styles.button}
      testIdButton="btnSendCardAgain"
    />
  );
}

const styles = createStyles(() => ({ button: { alignSelf: 'flex-start' } }));
