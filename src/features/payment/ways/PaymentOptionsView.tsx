import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { WebPagesModal } from '@/components/media/WebPagesModal';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { instalmentsPage, isCardWay, isCashWay, paymentPicture, wayCodes } from '@/features/orders/waysToPay';
import { useTranslation } from '@/i18n/useTranslation';
import { useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { AddCardForm } from '../card/AddCardForm';
import { CardPromotion } from '../card/CardPromotion';
import { ExpiredCards } from '../card/ExpiredCards';
import type { OfferedWay, PayingCard } from '../checkout/Checkout';
import type { Payment } from '../checkout/usePayment';
import { type CardProps, CardTiles } from './CardTiles';
import { getOfferedName, getWaySubtitle } from './getWaySubtitle';
import { PaymentTile } from './PaymentTile';

interface TileProps extends CardProps {
  way: OfferedWay;
  onInfoPress: () => void;
}

/** Any way to pay except cards. For monthly payments it contains the card form. */
function WayTile({ way, onInfoPress, checkout, payment, ...props }: TileProps) {
  const { isLeaveAtDoorStepEnabled } = useParams<'payment'>();
  const isSelected = payment.wayCode === way.code;
  return (
    <PaymentTile
      title={getOfferedName(way)}
      subtitle={getWaySubtitle(way, checkout)}
      // Nobody can pay in cash when the courier leaves the order at the door.
      isWarning={isLeaveAtDoorStepEnabled && !checkout.isCollected && isCashWay(way.code)}
      icon={paymentPicture(way.code)}
      selected={isSelected}
      disabled={!way.enabled}
      onPressPayment={() => !isSelected && payment.choose(way.code)}
      onInfoPress={instalmentsPage(way.code, checkout.total) && onInfoPress}
      testID={`mode_${way.code}`}
    >
      {way.code === wayCodes.EMI && (
        <AddCardForm
          ref={props.form}
          ways={checkout.ways}
          banks={(way.enabled && checkout.emiBanks) || []}
          onPlanChange={props.planChoice.setFormPlan}
          isPaying={props.order.stage !== 'idle'}
        />
      )}
    </PaymentTile>
  );
}

const hasTile = ({ isExpired }: PayingCard): boolean => !isHybris || !isExpired;

/** All ways to pay. Each saved card has its own tile. */
export function PaymentOptionsView(props: CardProps) {
  const { t } = useTranslation();
  const { showPrimaryPaymentMode = false } = useParams<'payment'>();
  const { checkout, payment } = props;
  const [isOpen, setOpen] = useState(false);
  const [explainedWay, setExplainedWay] = useState<OfferedWay>();
  const choose: Payment['choose'] = (code, card) => {
    setOpen(false);
    return payment.choose(code, card);
  };
  const tileProps = { ...props, payment: { ...payment, choose } };
  const infoPage = explainedWay && instalmentsPage(explainedWay.code, checkout.total, explainedWay.payments);
  const chosenWays = checkout.ways.filter(({ code }) => code === payment.wayCode);
  const isFolded = showPrimaryPaymentMode && !isOpen && chosenWays.length > 0 && !payment.isTyping;
  const ways = isFolded ? chosenWays : checkout.ways;
  const cards = payment.cards.filter((card) => (isFolded ? card === payment.card : hasTile(card)));
  // Saved cards are listed once, even where credit and debit cards are two ways to pay.
  const wayWithCards = ways.find(({ code }) => isCardWay(code));
  return (
    <Card title={t('checkOut:chooseWay')} testID="paymentOptions">
      <View role="radiogroup" aria-label={t('checkOut:waysYouPay')} style={styles.tiles}>
        {ways.map((way) =>
          isCardWay(way.code) ? (
            <CardTiles
              key={way.code}
              {...tileProps}
              way={way}
              cards={way === wayWithCards ? cards : []}
              isFolded={isFolded}
            />
          ) : (
            <WayTile key={way.code} {...tileProps} way={way} onInfoPress={() => setExplainedWay(way)} />
          ),
        )}
      </View>
      {/* It comes later than the ways to pay, and would push them away. */}
      <CardPromotion />
      <ExpiredCards cards={payment.cards.filter((card) => !hasTile(card))} />
      {checkout.isFromAbroad && (
        <Text type="small" isQuiet testID="txtCrossBorder">
          {t('checkOut:crossBorderNotice')}
        </Text>
      )}
      {infoPage && <WebPagesModal pages={[infoPage]} onClose={() => setExplainedWay(undefined)} />}
      {isFolded && (
        <Button
          type="link"
          title={t('checkOut:changePayment')}
          onPress={() => setOpen(true)}
          testIdButton="btnChangePayment"
        />
      )}
    </Card>
  );
}

const styles = createStyles(() => ({
  tiles: { gap: 10 },
}));
